/*
 * Brings an order line to the status "sent" along one of three paths. A line without codes asks
 * for confirmation and then changes its status; one that needs codes opens a sheet and delivers
 * what was typed; one whose codes have already arrived skips both and changes only the status.
 * Both requests feed one busy flag, and both results end in `wasMarked`.
 */
import {useState} from 'react'

import {useCellValue} from '@/core/state/useCell'
import {TransactionStatus} from '@/shared/order/records'
import {Button} from '@/ui/buttons/Button'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'

import {aDeliveredLines} from '../deliveredLines'
import {neededCodeCount, holdsItsCodes, needsCodes} from '../rules'
import {DoAddVoucher, DoChangeStatusTransaction, type Sale} from '../sellerTransactionDetailState'
import {VoucherCodesSheet} from './VoucherCodesSheet'

/** Marks an order line as sent. If the line needs voucher codes, they are delivered first. */
export function SendOrderButton(sale: Sale) {
  const {line} = sale
  const change = DoChangeStatusTransaction(line)
  const delivery = DoAddVoucher(line)
  // Remembered deliveries count as well as the line's own data, because the loaded line may be
  // older than the delivery. Without them the sheet could open again for codes that the server has
  // accepted.
  const wereAccepted = useCellValue(aDeliveredLines).includes(line.transaction_detail_id)
  const [isOpen, setOpen] = useState(false)
  // True once this button has marked the line as sent: `line` may still have the old status.
  const [wasMarked, setMarked] = useState(false)
  // True if the server already has the line's codes. They must not be sent again.
  const lacksOnlyStatus = needsCodes(line) && (wereAccepted || holdsItsCodes(line))
  // While either request runs, the warning is hidden and a press can't open a modal, as
  // `setOpen(!isBusy)` then sets false.
  const isBusy = change.loading || delivery.loading
  const close = () => setOpen(false)

  // Serves both the confirmation dialog and the direct press for a line that lacks only its
  // status. If the result is false, the warning shows again for such a line, and the next press
  // retries the status alone.
  function markAsSent() {
    close()
    void change.execute(sale, {status: TransactionStatus.sent}).then(setMarked)
  }

  // The result goes into the same flag as in `markAsSent`, so it has to tell whether the line was
  // marked, not merely whether the codes arrived.
  function deliver(codes: string[]) {
    close()
    void delivery.execute(sale, codes).then(setMarked)
  }

  return (
    <>
      {lacksOnlyStatus && !isBusy && !wasMarked && (
        <Text role="alert" type="fs14fw600Red" marginVertical={spacings.space6}>
          Kode voucher sudah terkirim, tetapi pesanan belum ditandai terkirim. Tekan Kirim Pesanan
          untuk menandainya; kodenya tidak dikirim ulang.
        </Text>
      )}
      <Button
        preset="button35"
        text="Kirim Pesanan"
        loading={isBusy}
        onPress={() => (lacksOnlyStatus ? markAsSent() : setOpen(!isBusy))}
      />
      {needsCodes(line) ? (
        <VoucherCodesSheet
          visible={isOpen && !lacksOnlyStatus}
          lineId={line.transaction_detail_id}
          count={neededCodeCount(line)}
          onClose={close}
          onSend={deliver}
        />
      ) : (
        <ModalConfirmation
          isReverse
          visible={isOpen}
          onRequestClose={close}
          headerText="Konfirmasi"
          textDesc="Apakah anda yakin ingin mengirim transaksi ini?"
          negativeText="Tidak"
          negativePress={close}
          positiveText="Ya"
          positivePress={markAsSent}
        />
      )}
    </>
  )
}
