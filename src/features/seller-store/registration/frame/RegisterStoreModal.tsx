import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {Button} from '@/ui/buttons/Button'
import {Spinner} from '@/ui/feedback/Spinner'
import {Backdrop} from '@/ui/modal/Backdrop'
import {BACKDROP_TINT, Overlay} from '@/ui/modal/Overlay'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import type {ImageKey} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

type Props = {
  visible: boolean
  /**
   * Called when the member presses the back key, or anywhere outside `children` and the buttons.
   */
  toggleModal: () => void
  image?: ImageKey
  message?: string
  /** If absent, the dialog has no button. */
  button?: () => void
  buttonText?: string
  /** Draws "Coba Lagi" beside the button. */
  onRetry?: () => void
  loading?: boolean
  /** A field under the message. */
  children?: ReactNode
}

/** The dialog in which the registration's steps say how a request went. */
export function RegisterStoreModal(props: Props) {
  const {visible, toggleModal, image, message, button, buttonText, onRetry, loading, children} =
    props
  const retry = loading ? undefined : onRetry

  return (
    <Overlay visible={visible} onRequestClose={toggleModal} label={message}>
      <Backdrop onPress={() => toggleModal()} style={styles.backdrop}>
        <View style={styles.card}>
          {image && (
            <View alignSelf="center">
              <Icon name={image} size={spacings.space52} />
            </View>
          )}
          {loading ? (
            <Spinner />
          ) : (
            <>
              <Text center role="alert" type="fs16fw600White">
                {message}
              </Text>
              {children}
            </>
          )}
          {button && (
            <View row gap={spacings.space10}>
              <Button
                flex
                preset={retry ? 'button40GreenBorderPrimay' : 'button40activesuccess'}
                text={buttonText}
                loading={loading}
                onPress={() => !loading && button()}
              />
              {retry && (
                <Button flex preset="button40activesuccess" text="Coba Lagi" onPress={retry} />
              )}
            </View>
          )}
        </View>
      </Backdrop>
    </Overlay>
  )
}

const styles = StyleSheet.create({
  // Centred in the space above the keyboard, which would otherwise cover the button.
  backdrop: {alignItems: 'center', justifyContent: 'center', backgroundColor: BACKDROP_TINT},
  card: {
    width: '80%',
    gap: spacings.space16,
    padding: spacings.space20,
    borderRadius: radius.round10,
    backgroundColor: colors.backgroundImage,
  },
})
