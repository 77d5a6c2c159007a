import {toNumberOnly} from '@/core/format/money'

const MIN_AMOUNT = 20_000
/** It passes itself, although its text says "less than". */
export const STORE_MAX_AMOUNT = 1_000_000_000
/** Beyond these a number loses digits, and is printed with an exponent. */
const MAX_DIGITS = 15

/** The whole rupiah that the digits of a typed text make; 0 without any. */
export const amountOf = (typed: string) => Number(toNumberOnly(typed).slice(0, MAX_DIGITS))

export type AmountProblem = 'belowMinimum' | 'aboveBalance' | 'aboveMaximum'

/** Why the amount cannot be withdrawn; nothing when it can. */
export function amountProblem(
  amount: number,
  balance: number,
  maximum = Infinity,
): AmountProblem | undefined {
  if (amount < MIN_AMOUNT) return 'belowMinimum'
  if (amount > balance) return 'aboveBalance'
  if (amount > maximum) return 'aboveMaximum'
}

/** Digits, which dots may group. */
export const isAccountText = (typed: string) => /^[\d.]*$/.test(typed)

/** The digits of a typed account number; none when it holds anything else. */
export const accountNumberOf = (typed: string) => (isAccountText(typed) ? toNumberOnly(typed) : '')
