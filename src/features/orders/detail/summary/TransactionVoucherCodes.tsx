import {useTranslator} from '@/core/i18n/translator'
import {CopyControl} from '@/shared/order/page/CopyControl'
import {VoucherCodesButton} from '@/shared/order/page/VoucherCodesButton'

import type {dataDetail} from '../transactionDetailApi'

/** The codes that the store has delivered, to be copied one by one or all at once. */
export function TransactionVoucherCodes({item}: {item: dataDetail}) {
  const translate = useTranslator()
  const message = `Voucher ${translate('validation.copied').toLocaleLowerCase()}.`

  const drawControl = (words: string, value: string) => (
    <CopyControl type="fs14fw600Primary" value={value} message={message}>
      {words}
    </CopyControl>
  )

  return (
    <VoucherCodesButton
      item={item}
      drawCopyAll={codes => drawControl(translate('button.copy_all'), codes.join('\n\n'))}
      drawCopy={code => drawControl(translate('button.copy'), code)}
    />
  )
}
