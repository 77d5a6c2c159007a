/*
 * Collects the reason for a complaint and has the buyer confirm it before it is sent. The text,
 * the loading state and the dialog all come from `useComplaintForm`, so the component holds no
 * state of its own. The submit button opens the dialog, whose positive button calls `form.send`.
 */
import {Keyboard, StyleSheet} from 'react-native'

import {useUnloadWarning} from '@/platform/unloadWarning/useUnloadWarning'
import {ComplaintModal} from '@/shared/complaint/ComplaintModal'
import {StoreRatingHeader} from '@/shared/complaint/StoreRatingHeader'
import {Button} from '@/ui/buttons/Button'
import {FormColumn} from '@/ui/form/FormColumn'
import {TextInput} from '@/ui/input/TextInput'
import {Text} from '@/ui/Text'
import {fontType} from '@/ui/theme/fonts'
import {spacings} from '@/ui/theme/metrics'

import type {Purchase} from '../detail/transactionDetailState'
import {useComplaintForm} from './useComplaintForm'

export function ComplaintForm({order, item}: Purchase) {
  const form = useComplaintForm({order, item})
  // White space alone doesn't count as text to lose: a reason of two spaces trims to '' and passes
  // false.
  useUnloadWarning(form.reason.trim() !== '')

  // Sends nothing yet. The keyboard is dismissed first because the multiline field would otherwise
  // keep it open while the dialog shows.
  function ask() {
    Keyboard.dismiss()
    form.dialog.show('AddComplaint')
  }

  return (
    <>
      <FormColumn isSaving={form.loading}>
        <StoreRatingHeader
          storePhoto={item.store_photo}
          storeName={item.store_name}
          rating={item.store_rating}
        />
        <Text type="fs16fw600White" marginTop={spacings.space12}>
          Alasan Komplain <Text type="fs16fw600Red">*</Text>
        </Text>
        <TextInput
          multiline
          borderActive
          aria-required
          placeholder="Alasan komplain"
          value={form.reason}
          onChangeText={form.setReason}
          inputStyle={styles.reason}
        />
      </FormColumn>
      <Button
        preset="buttonComplaint"
        text="Ajukan Komplain"
        textStyle={fontType.fs16fw600White}
        disabled={form.reason === ''}
        onPress={ask}
        style={styles.submit}
      />
      <ComplaintModal
        {...form.dialog.modal}
        loading={form.loading}
        onPositivePress={form.send}
        onNegativePress={form.dialog.hide}
      />
    </>
  )
}

/**
 * `textAlignVertical` matters on Android, where text in a tall field would otherwise start halfway
 * down.
 */
const styles = StyleSheet.create({
  // Room for four lines.
  reason: {height: spacings.space110, textAlignVertical: 'top'},
  submit: {marginHorizontal: spacings.space24, marginVertical: spacings.space16},
})
