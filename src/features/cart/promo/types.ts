/*
 * Describes the answers about promos as runtime shapes and derives the static types from them, so
 * a field is changed in the shape alone. The two fees of an applied promo may be missing.
 */
import {each, id, number, optional, record, text, type Shaped} from '@/core/api/shape'

export const appliedPromoShape = record({
  ...each(text, 'voucher_code', 'voucher_money_text'),
  voucher_money: number,
  ...each(optional(number), 'layanan_fee', 'layanan_streak_fee'),
})

export const promoCouponShape = record({
  voucher_code: id,
  voucher_stock: number,
  ...each(text, 'voucher_name', 'voucher_end_date'),
  ...each(text, 'voucher_value_type', 'voucher_value_text', 'voucher_value_max_text'),
})

export type AppliedPromo = Shaped<typeof appliedPromoShape>
/** A row of the list of published promos. */
export type PromoCoupon = Shaped<typeof promoCouponShape>
