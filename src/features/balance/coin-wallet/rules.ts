/*
 * Holds the rules of the wallet that need no screen: when a top-up is allowed, what it costs, and
 * how amounts and movements are shown. The functions are pure, so the screens and the tests can
 * call them in any order.
 */
import {thousandSeparator} from '@/core/format/money'
import type {DashboardData} from '@/core/member/types'
import {isOvo, wholeNumber, type PaymentKind} from '@/shared/payment/rules'
import type {PaymentMethod} from '@/shared/payment/types'
import {colors} from '@/ui/theme/colors'

import type {BalanceHistoryRow} from './coinWalletApi'

const MIN_TOP_UP = 20_000
const MAX_TOP_UP = 10_000_000
const EXACT_DECIMALS = 6

export const isTopUpOpen = (wallet: DashboardData) => wallet.topup_stat === '1'

/**
 * Both limits count as valid, and 0, which stands for no amount, does not.
 */
export const isTopUpAmount = (amount: number) => amount >= MIN_TOP_UP && amount <= MAX_TOP_UP

/** OVO needs a phone number before a top-up. */
export const topUpKind = (method: PaymentMethod): PaymentKind =>
  isOvo(method.payment_method_name) ? 'phone' : 'direct'

type FeeTerms = Pick<PaymentMethod, `payment_method_fee${'' | '_type' | '_min' | '_max'}`>

/** The fee that the form shows. The server calculates the one that is paid. */
export function topUpFee(terms: FeeTerms, amount: number) {
  const {payment_method_fee: fee = '', payment_method_fee_type: type} = terms
  const {payment_method_fee_min: min = '', payment_method_fee_max: max = ''} = terms
  // A fixed fee ignores the amount and both limits: "2500.75" gives 2,500 for any top-up.
  if (type === 'Money') return wholeNumber(fee)

  // A fee that cannot be parsed counts as 0 %.
  const share = amount * ((Number.parseFloat(fee) || 0) / 100)
  // The maximum is tested before the minimum, so it wins if the two contradict each other. An
  // empty or wordy limit parses to NaN, and a comparison with NaN is false, so that limit is
  // skipped.
  if (share >= Number.parseFloat(max)) return wholeNumber(max)
  if (share <= Number.parseFloat(min)) return wholeNumber(min)
  return share
}

/** 1234.567 gives "1.234,56": the fraction is cut, not rounded. */
export function amountText(amount: number) {
  // 0.7 % of 200000 is worked out as 1399.9999999999998, which must not be cut to 1.399,99.
  const [whole, fraction] = String(Number(amount.toFixed(EXACT_DECIMALS))).split('.')
  return thousandSeparator(whole) + (fraction ? `,${fraction.slice(0, 2)}` : '')
}

/**
 * Any other description, including `Transaksi`, gets the title of an order payment.
 */
export function movementTitle({description, bank_name, value_text}: BalanceHistoryRow) {
  if (description === 'Withdraw') return `Penarikan Saldo via ${bank_name}`
  if (description === 'Refund') return 'Pengembalian Dana'
  if (description === 'Topup') return `Top Up Do Zevis - ${value_text}`
  return 'Pembayaran Transaksi'
}

/**
 * A status outside 1 to 3 gets the sending colour.
 */
export function movementColor({status}: BalanceHistoryRow) {
  if (status === '1') return colors.statusSuccess
  if (status === '2') return colors.statusCanceled
  return status === '3' ? colors.statusWaiting : colors.statusSending
}
