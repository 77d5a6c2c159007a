/*
 * Merges two sources into a member's coin history: the ledger lines that touch the member's
 * balance account, and the top-ups whose bill is unpaid, which have put no line in the ledger yet.
 * Each movement pairs a display row with the time and tab that its list is filtered by. The ledger
 * lines come first and nothing is sorted here, so the caller has to order the result.
 */
import {flipDate, withThousands} from '../../frame/formats.ts'
import type {State} from '../../state.ts'
import {balanceAccount, type LedgerLine} from '../ledger.ts'
import type {TopUp} from '../top-ups/topUps.ts'
import {WITHDRAWAL} from '../withdrawals/book.ts'

const DONE = {status: '1', status_text: 'Berhasil'}
const CANCELLED = {status: '2', status_text: 'Dibatalkan'}
const WAITING = {status: '3', status_text: 'Menunggu Pembayaran'}

const WITHDRAWAL_STATUS = {
  [WITHDRAWAL.waiting]: {status: '4', status_text: 'Menunggu Pencairan'},
  [WITHDRAWAL.held]: {status: '4', status_text: 'Pencairan Ditahan'},
  [WITHDRAWAL.paid]: DONE,
  [WITHDRAWAL.rejected]: CANCELLED,
}

/** The history of a member's Do Zevi: its ledger lines, and the top-ups that are not paid. */
export function coinMovements(state: State, memberId: string) {
  const account = balanceAccount(memberId)
  const lines = state.ledger.filter(({from, to}) => from === account || to === account)
  const unpaid = state.topUps.filter(
    ({bill}) => bill.payerId === memberId && bill.status !== 'paid',
  )
  return [
    ...lines.map(line => lineMovement(state, line, line.to === account)),
    ...unpaid.map(unpaidMovement),
  ]
}

function lineMovement(state: State, line: LedgerLine, isIncoming: boolean) {
  const {reference: code, at, amount} = line
  const {sorter, description} = kindOf(line, isIncoming)
  // The line's reference is the code of a withdrawal or of a bill, which gives the bank or payment
  // method to name. A line that matches neither gets an empty bank_name.
  const withdrawal = state.withdrawals.find(each => each.code === code)
  const method = state.bills.find(bill => bill.code === code)?.method
  const bank_name = withdrawal?.to.bankName ?? method?.name ?? ''
  // A rejected withdrawal has two lines with the same code. The outgoing one shows the
  // withdrawal's own status, here CANCELLED, while the refund shows DONE.
  const status = withdrawal && !isIncoming ? WITHDRAWAL_STATUS[withdrawal.status] : DONE
  const row = {code, description, bank_name, ...status, ...figures(at, amount)}
  return {at, sorter, row}
}

function kindOf({kind}: LedgerLine, isIncoming: boolean) {
  if (isIncoming) return {sorter: 'topup', description: kind === 'refund' ? 'Refund' : 'Topup'}
  return kind === 'purchase'
    ? {sorter: 'transaksi', description: 'Transaksi'}
    : {sorter: 'withdraw', description: 'Withdraw'}
}

function unpaidMovement({bill, amount, createdAt: at}: TopUp) {
  const isWaiting = bill.status === 'waiting'
  return {
    at,
    sorter: isWaiting ? 'pending' : 'topup',
    row: {
      code: bill.code,
      description: 'Topup',
      bank_name: bill.method.name,
      ...(isWaiting ? WAITING : CANCELLED),
      ...figures(at, amount),
    },
  }
}

const figures = (at: string, amount: number) => ({
  date: flipDate(at),
  value_text: withThousands(amount),
})
