import {useCellValue} from '@/core/state/useCell'
import {AmountRow} from '@/shared/payment/summary/AmountRow'

import {aFinalSelectedPromo} from '../promo/state'
import {aCoupon} from '../state/cells'

/** The discount of the cart's promo, while there is one. */
export function CartDiscountRow() {
  const promo = useCellValue(aFinalSelectedPromo)
  const discount = useCellValue(aCoupon)
  if (!promo || discount <= 0) return null

  return <AmountRow isNegative isPrimary title="Promo" currency="Rp" value={discount} />
}
