import {serverTime} from '../../frame/formats.ts'
import type {State} from '../../state.ts'
import {transfer, type Account} from '../ledger.ts'
import type {BankAccount} from './banks.ts'

export const WITHDRAWAL = {waiting: 0, paid: 1, rejected: 2, held: 3} as const

export type Withdrawal = {
  /** Also the `reference` of the withdrawal's ledger lines. */
  code: string
  from: Account
  to: BankAccount
  /** What leaves the balance. The bank deducts its fee from this amount. */
  amount: number
  status: (typeof WITHDRAWAL)[keyof typeof WITHDRAWAL]
  at: string
}

/** Takes the money from the balance at once. An admin then pays it out or rejects it. */
export function withdraw(
  state: State,
  request: Pick<Withdrawal, 'from' | 'to' | 'amount'>,
  at = serverTime(),
) {
  const {from, amount} = request
  const code = `WD${1001 + state.withdrawals.length}`
  transfer(state.ledger, {from, to: 'outside', amount, kind: 'withdrawal', reference: code}, at)
  const withdrawal: Withdrawal = {...request, code, status: WITHDRAWAL.waiting, at}
  state.withdrawals.push(withdrawal)
  return withdrawal
}

export function payOut(withdrawal: Withdrawal) {
  if (withdrawal.status === WITHDRAWAL.waiting) withdrawal.status = WITHDRAWAL.paid
}

export function reject(state: State, withdrawal: Withdrawal, at?: string) {
  const {from, amount, code} = withdrawal
  withdrawal.status = WITHDRAWAL.rejected
  transfer(state.ledger, {from: 'outside', to: from, amount, kind: 'refund', reference: code}, at)
}

/** Oldest first. */
export const withdrawalsOf = (state: State, account: Account) =>
  state.withdrawals.filter(({from}) => from === account)

/** The sum of the withdrawals that are neither paid out nor rejected. */
export const pendingTotalOf = (state: State, account: Account) =>
  withdrawalsOf(state, account)
    .filter(({status}) => status === WITHDRAWAL.waiting || status === WITHDRAWAL.held)
    .reduce((sum, {amount}) => sum + amount, 0)
