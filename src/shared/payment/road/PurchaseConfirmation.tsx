/*
 * Asks the member to check the order before the payment goes on. The sheet only reports the answer
 * and keeps no state.
 */
import {DialogButton} from '@/ui/modal/DialogButton'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {NoticeSheet} from '../NoticeSheet'

const TEXT =
  'Pastikan pesananmu sudah sesuai. Kami tidak bertanggung jawab apabila transaksi dilakukan diluar website Nuvexa!'

type Props = {
  visible: boolean
  /**
   * Runs for "Kembali" as well as for a dismissal of the sheet, so the parent can't tell the two
   * apart.
   */
  onClose: () => void
  /** The sheet stays open until the parent sets `visible` to false. */
  onConfirm: () => void
}

export function PurchaseConfirmation({visible, onClose, onConfirm}: Props) {
  return (
    <NoticeSheet visible={visible} title="Konfirmasi Pembelian" text={TEXT} onClose={onClose}>
      <View row marginTop={spacings.space20} marginHorizontal={spacings.spaceMin10}>
        <DialogButton text="Kembali" onPress={onClose} />
        <DialogButton isFilled text="Lanjutkan" onPress={onConfirm} />
      </View>
    </NoticeSheet>
  )
}
