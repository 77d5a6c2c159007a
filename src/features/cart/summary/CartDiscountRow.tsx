/*
 * Shows the discount held in `sCoupon` as a negative "Promo" row, or nothing when it is zero or
 * less.
 */
import {useCellValue} from '@/core/state/useCell'
import {AmountRow} from '@/shared/payment/summary/AmountRow'

import {sCoupon} from '../promo/state'

export function CartDiscountRow() {
  const discount = useCellValue(sCoupon)
  if (discount <= 0) return null

  return <AmountRow isNegative isPrimary title="Promo" currency="Rp" value={discount} />
}
