import {serverTime} from '../../frame/formats.ts'
import type {State} from '../../state.ts'
import {transfer, type Account} from '../ledger.ts'
import type {BankAccount} from './banks.ts'

export const WITHDRAWAL = {waiting: 0, paid: 1, rejected: 2, held: 3} as const

export type Withdrawal = {
  /** The `reference` of its lines in the ledger. */
  code: string
  from: Account
  to: BankAccount
  /** The bank's fee comes out of it. */
  amount: number
  status: (typeof WITHDRAWAL)[keyof typeof WITHDRAWAL]
  at: string
}

/** The money leaves the balance at once, and waits for an admin. */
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

/** Asked for, and neither paid out nor given back. */
export const pendingTotalOf = (state: State, account: Account) =>
  withdrawalsOf(state, account)
    .filter(({status}) => status === WITHDRAWAL.waiting || status === WITHDRAWAL.held)
    .reduce((sum, {amount}) => sum + amount, 0)
