/*
 * Gives a test three callers that share one sandbox and its state. The token of each is both what
 * its API caller is made with and the address under which its push messages are collected. History
 * and detail go through the buyer's API, while sales and balances are read straight from the
 * state.
 */
import {demoAccounts} from '../account/demoAccounts.ts'
import {memberWithId} from '../account/state.ts'
import {balanceOf, type Account} from '../balance/ledger.ts'
import {createSandbox} from '../createSandbox.ts'
import {findItem} from '../orders/model.ts'
import type {historyRow, orderRecord} from '../orders/views.ts'
import type {PushMessage} from '../services/push.ts'
import {callerOf} from './caller.ts'

const NO_FILTER = {page: '1', limit: '15', search: '', startdate: '', enddate: '', status: '0'}

/**
 * The demo accounts as callers of one sandbox, with the push messages that each of them gets. For
 * the sandbox's own tests.
 */
export function trade(sandbox = createSandbox()) {
  const {state} = sandbox

  function person({id, token}: {id: string; token: string}) {
    const pushes: PushMessage[] = []
    // The member and the connection need the same token for the member's messages to end up in
    // `pushes`.
    memberWithId(state, id).pushToken = token
    state.push.connect({pushToken: token, deliver: message => pushes.push(message)})
    const api = callerOf(sandbox, token)
    return {...api, id, pushes, counters: async () => (await api.get('/store/dashboardmob')).data}
  }
  const buyer = person(demoAccounts.buyer)

  return {
    sandbox,
    state,
    buyer,
    seller: person(demoAccounts.seller),
    newcomer: person(demoAccounts.newcomer),
    async history(filter: Partial<typeof NO_FILTER> = {}) {
      // The later spread wins: `{status: '2'}` changes only the status and keeps page 1.
      const path = `/member/transactionriwayat?${new URLSearchParams({...NO_FILTER, ...filter})}`
      return (await buyer.get<ReturnType<typeof historyRow>[]>(path)).data
    },
    async detail(code: string) {
      const path = `/member/transactiondetail?id=${code}`
      return (await buyer.get<ReturnType<typeof orderRecord>[]>(path)).data[0]
    },
    sale(itemId: string) {
      const sale = findItem(state, itemId)
      if (!sale) throw new Error(`No item has the id "${itemId}"`)
      return sale
    },
    /** Returns a function that tells by how much each account has changed since this call. */
    watch(...accounts: Account[]) {
      // Marks a position and copies nothing: with 10 entries now and 12 later, only the last two
      // count.
      const since = state.ledger.length
      return () => accounts.map(account => balanceOf(state.ledger.slice(since), account))
    },
  }
}
