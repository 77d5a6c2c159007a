/*
 * Puts a confirmation dialog between the button and `DoConfirmReceipt`. The button and the
 * dialog's positive button carry the same words, and `receipt.loading` covers the time between the
 * confirmation and its outcome.
 */
import {useState} from 'react'

import {useTranslator} from '@/core/i18n/translator'
import {Button} from '@/ui/buttons/Button'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'

import {DoConfirmReceipt, type Purchase} from '../transactionDetailState'

/** Asks for confirmation, then completes the item, which pays the store. */
export function ConfirmReceivedButton({order, item}: Purchase) {
  const translate = useTranslator()
  const receipt = DoConfirmReceipt(item)
  const [isAsking, setAsking] = useState(false)
  const words = translate('transaction_detail.modal_confirmation_order_received')
  const close = () => setAsking(false)

  // Hides the dialog before sending, so that it cannot be confirmed twice.
  function confirm() {
    close()
    void receipt.execute({order, item})
  }

  // While a receipt is on its way, a press sets `isAsking` to false instead of true, so no second
  // dialog opens.
  return (
    <>
      <Button
        preset="button35"
        text={words}
        loading={receipt.loading}
        onPress={() => setAsking(!receipt.loading)}
      />
      <ModalConfirmation
        isReverse
        visible={isAsking}
        onRequestClose={close}
        headerText={translate('label.information')}
        textDesc={translate('transaction_detail.modal_confirmation_received')}
        negativeText={translate('button.cancel')}
        negativePress={close}
        positiveText={words}
        positivePress={confirm}
      />
    </>
  )
}
