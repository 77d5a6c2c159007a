import {Keyboard, StyleSheet} from 'react-native'

import {ComplaintModal} from '@/shared/complaint/ComplaintModal'
import {StoreRatingHeader} from '@/shared/complaint/StoreRatingHeader'
import {Button} from '@/ui/buttons/Button'
import {FormColumn} from '@/ui/form/FormColumn'
import {TextInput} from '@/ui/input/TextInput'
import {Text} from '@/ui/Text'
import {fontType} from '@/ui/theme/fonts'
import {spacings} from '@/ui/theme/metrics'

import type {dataDetail} from '../detail/transactionDetailApi'
import {useFiling} from './useFiling'

export function ComplaintForm({item}: {item: dataDetail}) {
  const filing = useFiling(item.transaction_detail_id)

  function ask() {
    Keyboard.dismiss()
    filing.ask()
  }

  return (
    <>
      <FormColumn>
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
          value={filing.reason}
          onChangeText={filing.setReason}
          inputStyle={styles.reason}
        />
      </FormColumn>
      <Button
        preset="buttonComplaint"
        text="Ajukan Komplain"
        textStyle={fontType.fs16fw600White}
        disabled={filing.reason === ''}
        onPress={ask}
        style={styles.submit}
      />
      <ComplaintModal
        visible={filing.dialog !== undefined}
        kind={filing.dialog?.kind}
        answer={filing.dialog?.answer}
        loading={filing.loading}
        toggleModal={filing.hide}
        onPositivePress={filing.send}
        onNegativePress={filing.hide}
      />
    </>
  )
}

const styles = StyleSheet.create({
  // Four lines.
  reason: {height: spacings.space110, textAlignVertical: 'top'},
  submit: {marginHorizontal: spacings.space24, marginVertical: spacings.space16},
})
