import {toNumberOnly} from '@/core/format/money'

const MIN_AMOUNT = 20_000
/** Exactly this amount is allowed too, although the error text says "less than". */
export const STORE_MAX_AMOUNT = 1_000_000_000

export type AmountProblem = 'belowMinimum' | 'aboveBalance' | 'aboveMaximum'

export function amountProblem(
  amount: number,
  balance: number,
  maximum = Infinity,
): AmountProblem | undefined {
  if (amount < MIN_AMOUNT) return 'belowMinimum'
  if (amount > balance) return 'aboveBalance'
  if (amount > maximum) return 'aboveMaximum'
}

/** Members may group the digits of an account number with dots, as in "123.456.789". */
export const isAccountText = (typed: string) => /^[\d.]*$/.test(typed)

export const accountNumberOf = (typed: string) => (isAccountText(typed) ? toNumberOnly(typed) : '')
