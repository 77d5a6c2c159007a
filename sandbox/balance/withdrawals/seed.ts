/*
 * Books the demo withdrawals through the same functions that requests end in, so the ledger and
 * the list of withdrawals agree. The accounts need their money beforehand, since transfer throws
 * on an overdraft.
 */
import {demoAccounts} from '../../account/demoAccounts.ts'
import {memberWithId} from '../../account/state.ts'
import {minutesAgo} from '../../frame/formats.ts'
import {storeOf} from '../../seller-store/ownership.ts'
import {payoutAccountOf} from '../../seller-store/registration/state.ts'
import type {State} from '../../state.ts'
import {balanceAccount, storeAccount} from '../ledger.ts'
import {payOut, reject, withdraw} from './book.ts'

const daysAgo = (days: number) => minutesAgo(days * 24 * 60)

/**
 * Gives the demo seller's store a paid and a rejected withdrawal, and the seller herself a waiting
 * one.
 */
export function seedWithdrawals(state: State) {
  const seller = memberWithId(state, demoAccounts.seller.id)
  const store = storeOf(state, seller)
  if (!store) throw new Error('The demo seller has no store')
  const to = payoutAccountOf(state, seller)
  const from = storeAccount(store.id)

  // The store needs 175,000 here: 100,000 leaves for good, then 75,000 leaves and comes back with
  // the refund.
  payOut(withdraw(state, {from, to, amount: 100_000}, daysAgo(20)))
  reject(state, withdraw(state, {from, to, amount: 75_000}, daysAgo(5)), daysAgo(4))
  withdraw(state, {from: balanceAccount(seller.id), to, amount: 150_000}, daysAgo(1))
}
