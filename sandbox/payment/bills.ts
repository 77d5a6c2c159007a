import {
  balanceAccount,
  balanceOf,
  pointsAccount,
  transfer,
  type Account,
  type LedgerLine,
} from '../balance/ledger.ts'
import {refuse} from '../frame/envelope.ts'
import {minutesAfter, serverTime} from '../frame/formats.ts'
import {randomCode, randomDigits} from '../frame/random.ts'
import type {State} from '../state.ts'
import type {Method} from './methods.ts'

const PAYMENT_WINDOW_MINUTES = 24 * 60

/**
 * What a member owes for an order or a top-up. `onPaid` and `onVoid` tell the order or top-up how
 * it ended.
 */
export type Bill = {
  /** The code of the order or top-up. */
  code: string
  payerId: string
  method: Method
  total: number
  /** The account that gets the money, and the kind of the ledger line. */
  to: Account
  kind: LedgerLine['kind']
  onPaid: (at: string) => void
  onVoid: (at: string) => void
  status: 'waiting' | 'paid' | 'void'
  expiresAt: string
  /** The virtual account to transfer to, or the phone number that pays. */
  number: string
  /** Part of the page's URL. Whoever knows it may open the page. */
  secret: string
}

type NewBill = Omit<Bill, 'status' | 'expiresAt' | 'number' | 'secret'> & {
  phone?: string
  at?: string
}

export const billPath = (bill: Bill) => `/market/pay/${bill.secret}`

function sourceOf({method, payerId}: Pick<Bill, 'method' | 'payerId'>): Account {
  if (method.kind === 'balance') return balanceAccount(payerId)
  return method.kind === 'points' ? pointsAccount(payerId) : 'outside'
}

/**
 * Creates a bill that waits for payment. If the member's balance or points don't cover it, refuses
 * and changes nothing.
 */
export function openBill(state: State, {phone, at = serverTime(), ...details}: NewBill): Bill {
  const source = sourceOf(details)
  if (source !== 'outside' && balanceOf(state.ledger, source) < details.total) {
    refuse(
      `${details.method.kind === 'points' ? 'Poin' : 'Saldo'} kamu tidak cukup untuk pesanan ini.`,
    )
  }
  const bill: Bill = {
    ...details,
    status: 'waiting',
    expiresAt: minutesAfter(at, PAYMENT_WINDOW_MINUTES),
    number: phone ?? `8808${randomDigits(10)}`,
    secret: randomCode(),
  }
  state.bills.push(bill)
  return bill
}

export function payBill(state: State, bill: Bill, at = serverTime()) {
  if (bill.status !== 'waiting') return
  const {to, kind, total: amount, code: reference} = bill
  transfer(state.ledger, {from: sourceOf(bill), to, amount, kind, reference}, at)
  bill.status = 'paid'
  bill.onPaid(at)
}

export function voidBill(bill: Bill, at = serverTime()) {
  if (bill.status !== 'waiting') return
  bill.status = 'void'
  bill.onVoid(at)
}
