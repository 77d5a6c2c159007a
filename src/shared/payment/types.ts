import {
  each,
  id,
  list,
  number,
  optionalText,
  record,
  sometimes,
  text,
  type Shaped,
} from '@/core/api/shape'

export const paymentMethodShape = record({
  payment_method_id: id,
  ...each(text, 'payment_method_name', 'payment_method_code', 'payment_method_image'),
  ...each(text, 'payment_method_status', 'payment_fee_text'),
  // Only the payment methods of a checkout have these fields.
  ...each(sometimes(text), 'transaction_code', 'transaction_total'),
  ...each(sometimes(number), 'payment_fee', 'cashback', 'layanan_fee', 'layanan_streak_fee'),
  // Only the payment methods of a top-up have these fields, from which the app calculates the fee.
  ...each(sometimes(optionalText), 'payment_method_fee_type', 'payment_method_fee'),
  ...each(sometimes(optionalText), 'payment_method_fee_min', 'payment_method_fee_max'),
})
export type PaymentMethod = Shaped<typeof paymentMethodShape>

const paymentCategoryShape = record({
  ...each(text, 'payment_method_category_id', 'payment_method_category_name'),
  payment_method_detail: list(paymentMethodShape),
})
export type PaymentCategory = Shaped<typeof paymentCategoryShape>

/** The payment methods by category: the `data` of the answer to a checkout or a top-up. */
export const paymentListShape = list(paymentCategoryShape)

type CategoryLabel = Omit<PaymentCategory, 'payment_method_detail'>

export type ChosenMethod = PaymentMethod & {paymentCategory: CategoryLabel}

/**
 * No field is required: a payment that succeeded must not look failed because a field is missing.
 */
export const paymentConfirmationShape = record({
  ...each(text, 'transaction_code', 'total', 'expire_time', 'bank_name', 'bank_image'),
  /** `va_number` is a link ("deeplink"), a QR picture ("qrcode") or else a number to pay to. */
  ...each(text, 'link_type', 'va_number'),
  payment_instruction: list(
    record(each(text, 'payment_instruction_name', 'payment_instruction_description')),
  ),
})
export type PaymentConfirmationRecord = Shaped<typeof paymentConfirmationShape>

/** The fee for Instant and Proses Kilat goods. `featureStreakFee` is the fee before a discount. */
export type FeatureFee = {featureFee: number; featureStreakFee: number}
