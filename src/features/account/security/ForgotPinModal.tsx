/*
 * Draws the sheet that asks whether to send the reset mail, and leaves visibility, closing and
 * sending to its caller. It has no state of its own, so pressing "Kirim" doesn't close it: the
 * caller hides it once the request has succeeded.
 */
import {StyleSheet} from 'react-native'

import {Button} from '@/ui/buttons/Button'
import {FormSheet} from '@/ui/modal/FormSheet'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

type Props = {
  modalForgotShown: boolean
  /**
   * Affects the send button alone. "Kembali" still calls onClose while the request runs, which
   * hides the sheet but doesn't stop the request.
   */
  isLoading: boolean
  onClose: () => void
  onPressSend: () => void
}

export function ForgotPinModal({modalForgotShown, isLoading, onClose, onPressSend}: Props) {
  return (
    <FormSheet title="Lupa PIN" heightPercent={50} visible={modalForgotShown} onClose={onClose}>
      <Image source={images.emptyReview} style={styles.picture} />
      <Text center type="fs16fw500White" marginVertical={spacings.space12}>
        {'PIN lamamu tidak dapat digunakan.\nNuvexa akan mengirim pesan ke email-mu.'}
      </Text>
      <View row gap={spacings.space12} paddingHorizontal={spacings.space6}>
        <Button flex preset="button35border" text="Kembali" onPress={onClose} />
        <Button
          flex
          preset="button35activesuccess"
          text="Kirim"
          loading={isLoading}
          onPress={onPressSend}
        />
      </View>
    </FormSheet>
  )
}

const styles = StyleSheet.create({picture: {flex: 1, width: '100%'}})
