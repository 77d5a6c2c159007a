import {serverTime} from '../../frame/formats.ts'
import {openBill, type Bill} from '../../payment/bills.ts'
import {needsPin, type Method} from '../../payment/methods.ts'
import type {State} from '../../state.ts'
import {balanceAccount, transfer} from '../ledger.ts'

export const TOP_UP_LIMITS = {min: 20_000, max: 10_000_000}
/** The least and the most that a fee in percent can come to. */
export const FEE_LIMITS = {min: 1_000, max: 25_000}

/** `amount` is what the balance gets. The bill adds the method's fee to it. */
export type TopUp = {amount: number; createdAt: string; bill: Bill}

/** A top-up can't be paid from the member's balance or points, nor with phone credit or a loan. */
export const takesTopUps = (method: Method) =>
  method.isActive && !needsPin(method) && !['airtime', 'bayarnanti'].includes(method.code)

function feeOf({fee}: Method, amount: number) {
  if ('flat' in fee) return fee.flat
  const share = Math.ceil(amount * (fee.percent / 100))
  return Math.min(FEE_LIMITS.max, Math.max(FEE_LIMITS.min, share))
}

type Request = {payerId: string; method: Method; amount: number; phone?: string; at?: string}

/** Opens a top-up and its bill. The balance gets the money when the bill is paid. */
export function orderTopUp(state: State, {amount, at = serverTime(), ...payment}: Request) {
  const code = `TU${5001 + state.topUps.length}`
  const fee = feeOf(payment.method, amount)

  function onPaid(paidAt: string) {
    const line = {from: 'held', reference: code} as const
    const to = balanceAccount(payment.payerId)
    transfer(state.ledger, {...line, to, amount, kind: 'topUp'}, paidAt)
    transfer(state.ledger, {...line, to: 'house', amount: fee, kind: 'fee'}, paidAt)
  }

  const bill = openBill(state, {
    ...payment,
    code,
    at,
    total: amount + fee,
    to: 'held',
    kind: 'topUp',
    onPaid,
    onVoid: () => {},
  })
  state.topUps.push({amount, createdAt: at, bill})
  return bill
}
