/*
 * Renders the admin fee row of a payment summary, together with the sheet that its info button
 * opens. The method passed in supplies the title and the amount. One local boolean, set by the
 * button and cleared by the sheet, is the only state.
 */
import {useState} from 'react'

import {NoticeSheet} from '@/shared/payment/NoticeSheet'
import {isPhoneCredit} from '@/shared/payment/rules'
import {AmountRow, type AmountRowProps} from '@/shared/payment/summary/AmountRow'
import {PhoneCreditNote} from '@/shared/payment/summary/PhoneCreditNote'
import type {PaymentMethod} from '@/shared/payment/types'

type Props = Pick<AmountRowProps, 'currency' | 'infoIcon'> & {
  method: PaymentMethod | null
  /** Shows "Gratis" while no method is chosen. */
  startsFree?: boolean
}

/** The payment method's admin fee. If the method is phone credit, an info button explains it. */
export function AdminFee({method, currency = 'Rp ', infoIcon, startsFree}: Props) {
  const [isExplaining, setExplaining] = useState(false)
  // A chosen method decides alone, so `startsFree` counts only while `method` is null. A fee of 0
  // reads "Gratis" without a currency, while no method and no `startsFree` gives 0 with the
  // currency.
  const isFree = method ? method.payment_fee === 0 : startsFree

  return (
    <>
      <AmountRow
        title={`Biaya Admin ${method?.payment_method_name ?? ''}`.trim()}
        currency={isFree ? '' : currency}
        value={isFree ? 'Gratis' : (method?.payment_fee ?? 0)}
        infoIcon={infoIcon}
        onPressInfo={isPhoneCredit(method) ? () => setExplaining(true) : undefined}
      />
      <NoticeSheet
        visible={isExplaining}
        title="Informasi"
        text={<PhoneCreditNote />}
        onClose={() => setExplaining(false)}
      />
    </>
  )
}
