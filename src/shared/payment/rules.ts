import {elimatePoint, type Amount} from '@/core/format/money'
import {webTagtoArray} from '@/core/format/text'
import type {DashboardData} from '@/core/member/types'

import type {ChosenMethod, FeatureFee, PaymentCategory, PaymentMethod} from './types'

/** Decides the step before the payment: for example, "coins" and "points" need a PIN. */
export type PaymentKind = 'coins' | 'points' | 'phone' | 'payLater' | 'direct'

type Named = Pick<PaymentMethod, 'payment_method_name'>
type Coded = Pick<PaymentMethod, 'payment_method_code'>
type Wallet = Pick<DashboardData, 'saldo' | 'point'>

export const isOvo = (methodName: string) => methodName.toLowerCase() === 'ovo'

export const isPhoneCredit = (method: Coded | null | undefined) =>
  method?.payment_method_code.toLowerCase() === 'airtime'

/** The member's own balance that this method pays from, if any. */
export function balanceKind({payment_method_name}: Named) {
  const name = payment_method_name.toLowerCase()
  if (name === 'do zevi') return 'coins'
  if (name === 'di vevir') return 'points'
}

export function paymentKind(method: ChosenMethod): PaymentKind {
  const balance = balanceKind(method)
  if (balance) return balance
  if (isOvo(method.payment_method_name) || isPhoneCredit(method)) return 'phone'
  const category = method.paymentCategory.payment_method_category_name
  return category.toLowerCase().includes('paylater') ? 'payLater' : 'direct'
}

/** Also true for a method that doesn't pay from a balance. */
export function balanceCovers(method: Named, wallet: Wallet, amountDue: number) {
  const balance = balanceKind(method)
  if (!balance) return true
  return (balance === 'coins' ? wallet.saldo : wallet.point) >= amountDue
}

export const isSupported = ({payment_method_status}: PaymentMethod) =>
  ['', 'aktif'].includes(payment_method_status.toLowerCase())

export function methodsOf(category: PaymentCategory): ChosenMethod[] {
  const {payment_method_category_id, payment_method_category_name} = category
  const paymentCategory = {payment_method_category_id, payment_method_category_name}
  return category.payment_method_detail.map(method => ({...method, paymentCategory}))
}

export const findMethod = (categories: PaymentCategory[], methodId: string) =>
  categories.flatMap(methodsOf).find(method => method.payment_method_id === methodId)

/**
 * The newest data of the `shown` method. Null if its total has changed, since the member hasn't
 * seen the new one.
 */
export function renewedMethod(categories: PaymentCategory[], shown: ChosenMethod | null) {
  const renewed = shown && (findMethod(categories, shown.payment_method_id) ?? shown)
  return renewed?.transaction_total === shown?.transaction_total ? renewed : null
}

export const firstMethod = (categories: PaymentCategory[]): PaymentMethod | undefined =>
  categories[0]?.payment_method_detail[0]

/** Always numbers: a fee that came as a text would be appended to a total, not added. */
export const featureFeeOf = (sent: {
  layanan_fee?: Amount
  layanan_streak_fee?: Amount
}): FeatureFee => ({
  featureFee: Number(sent.layanan_fee) || 0,
  featureStreakFee: Number(sent.layanan_streak_fee) || 0,
})

/** The fee before its discount, to be shown struck through. Undefined without a discount. */
export const struckFeatureFee = (fee: FeatureFee | null) =>
  fee && fee.featureFee > 0 && fee.featureStreakFee > fee.featureFee
    ? fee.featureStreakFee
    : undefined

export function featureFeeNote(containInstant: boolean, containKilat: boolean) {
  if (containInstant && containKilat) return 'Biaya Layanan Instant Voucher & Proses Kilat'
  if (containInstant) return 'Biaya Layanan Instant Voucher'
  if (containKilat) return 'Biaya Layanan Proses Kilat'
}

/** "150000.50" gives 150000, and "" or null gives 0. */
export const wholeNumber = (amount: Amount) => Number.parseInt(String(amount), 10) || 0

const WHOLE_AMOUNT = /^(\d+|\d{1,3}(\.\d{3})+)$/

/**
 * The admin fee in the classic checkout: `payment_fee_text`, or `payment_fee` if that text is not a
 * whole amount ("1,5%").
 */
export function adminFeeFromText(method: PaymentMethod | null) {
  const text = method?.payment_fee_text.trim() ?? ''
  return WHOLE_AMOUNT.test(text) ? Number(elimatePoint(text)) : (method?.payment_fee ?? 0)
}

type Amounts = {subtotal: number; discount?: number; fee?: FeatureFee | null; adminFee?: number}

export const totalToPay = ({subtotal, discount = 0, fee, adminFee = 0}: Amounts) =>
  subtotal - discount + (fee?.featureFee ?? 0) + adminFee

/** Whether the seller needs a note to know where to deliver, such as a player's ID. */
export const needsNotes = (categoryName: string | undefined) =>
  !['akun', 'voucher'].includes(categoryName?.toLowerCase() ?? '')

export const lacksNotes = (line: {product_category_name?: string; notes?: string}) =>
  needsNotes(line.product_category_name) && !line.notes

export const instructionSteps = (html: string) =>
  webTagtoArray(html)
    .filter(line => line.trim())
    .map((line, position) => `${position + 1}. ${line}`)
