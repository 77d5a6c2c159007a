import {isPhoneCredit} from '@/shared/payment/rules'
import {AmountRow, type AmountRowProps} from '@/shared/payment/summary/AmountRow'
import {PaymentSeparator} from '@/shared/payment/summary/PaymentSeparator'
import type {PaymentMethod} from '@/shared/payment/types'

type Props = Pick<AmountRowProps, 'currency'> & {method: PaymentMethod | null}

/** What paying with phone credit may bring back. Other methods have no row. */
export function CashbackRow({method, currency = 'Rp'}: Props) {
  if (!method || !isPhoneCredit(method)) return null

  return (
    <>
      <PaymentSeparator />
      <AmountRow title="Potensi Cashback" currency={currency} value={method.cashback} />
    </>
  )
}
