import {demoAccounts} from '../../account/demoAccounts.ts'
import {minutesAgo} from '../../frame/formats.ts'
import {payBill, voidBill} from '../../payment/bills.ts'
import {methodNamed} from '../../payment/methods.ts'
import type {State} from '../../state.ts'
import {orderTopUp} from './topUps.ts'

/** Gives the demo buyer three top-ups: TU5001 has lapsed, TU5002 is paid, and TU5003 waits. */
export function seedTopUps(state: State) {
  const order = (method: string, amount: number, hoursAgo: number) =>
    orderTopUp(state, {
      payerId: demoAccounts.buyer.id,
      method: methodNamed(method),
      amount,
      at: minutesAgo(hoursAgo * 60),
    })

  voidBill(order('Bank Cendana', 50_000, 96))
  payBill(state, order('QRIS', 100_000, 50), minutesAgo(50 * 60 - 2))
  order('Bank Samudra', 250_000, 3)
}
