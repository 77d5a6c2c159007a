/*
 * Reminds the member that the chosen paylater account must be active before the payment goes on.
 * The notice is visible as long as it is mounted, so the parent opens and closes it by rendering
 * it or not.
 */
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {Text} from '@/ui/Text'

import type {PaymentMethod} from '../types'

type Props = {method: PaymentMethod; onClose: () => void; onConfirm: () => void}

export function PayLaterNotice({method, onClose, onConfirm}: Props) {
  return (
    <ModalConfirmation
      visible
      isReverse
      onRequestClose={onClose}
      image={{uri: method.payment_method_image}}
      headerText="Perhatian"
      textDesc={
        <>
          Pastikan <Text type="fs14fw700Primary">{method.payment_method_name}</Text> kamu sudah
          aktif untuk dapat melakukan pembayaran menggunakan Paylater.
        </>
      }
      negativeText="Kembali"
      negativePress={onClose}
      positiveText="Lanjutkan"
      positivePress={onConfirm}
    />
  )
}
