import {isPhoneCredit} from '@/shared/payment/rules'
import {AmountRow, type AmountRowProps} from '@/shared/payment/summary/AmountRow'
import {PaymentSeparator} from '@/shared/payment/summary/PaymentSeparator'
import type {PaymentMethod} from '@/shared/payment/types'

type Props = Pick<AmountRowProps, 'currency'> & {method: PaymentMethod | null}

/** Only phone credit may bring a cashback, so there is no row for other methods. */
export function CashbackRow({method, currency = 'Rp'}: Props) {
  if (!method || !isPhoneCredit(method)) return null

  return (
    <>
      <PaymentSeparator />
      <AmountRow title="Potensi Cashback" currency={currency} value={method.cashback} />
    </>
  )
}
