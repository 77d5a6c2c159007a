/*
 * Answers the two requests of a store's dashboard: its profile with the balance and pending
 * withdrawals, and its sales figures for one month or all time. Both work on the caller's own
 * store.
 */
import {balanceOf, storeAccount} from '../balance/ledger.ts'
import {pendingTotalOf} from '../balance/withdrawals/book.ts'
import {addressOf, createArea} from '../frame/area.ts'
import {ok, refuse} from '../frame/envelope.ts'
import {readQuery} from '../frame/read.ts'
import {ownStore} from '../seller-products/shelf.ts'
import {figuresOf} from './figures.ts'

/**
 * Accepts "2025-03" and "", but not "2025-3" or "2025-13". `figuresOf` compares by prefix, so a
 * shortened "2025-1" would add up October to December.
 */
const MONTH_OR_ALL_TIME = /^(\d{4}-(0[1-9]|1[0-2]))?$/

export const storeDashboardRoutes = createArea()

storeDashboardRoutes.get('/store/dashboard', c => {
  const store = ownStore(c)
  readQuery(c, [])
  return ok(c, {
    member_store_name: store.name,
    member_store_photo: addressOf(c, store.logo),
    member_store_url: store.slug,
    member_store_base_url: addressOf(c, '/market/store/'),
    member_store_saldo: String(balanceOf(c.var.state.ledger, storeAccount(store.id))),
    member_store_withdraw_total: pendingTotalOf(c.var.state, storeAccount(store.id)),
  })
})

storeDashboardRoutes.get('/store/dashboard/transaction', c => {
  const store = ownStore(c)
  const {filterdate} = readQuery(c, ['filterdate'])
  if (!MONTH_OR_ALL_TIME.test(filterdate))
    refuse('Field "filterdate" must be YYYY-MM or empty', 400)
  return ok(c, figuresOf(c.var.state, store, filterdate))
})
