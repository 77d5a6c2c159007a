/*
 * Lays the changes that are still being saved over the server's cart, so that a tick shows before
 * its request has finished.
 */
import {derived} from '@/core/state/cells'

import {aCartLists, aCheckAll} from '../state/cells'
import {isTicked, linesOf, onlyOpenStores} from '../state/rules'
import type {CartStoreRecord} from '../state/types'
import {ALL_ROWS, cartWriter, storeRowId} from './cartWriter'
import {withChanges, type RowChange} from './rowWriter'

/** The cart as the server last sent it, with the changes that are still being saved. */
export const sShownCart = derived(get => cartWithChanges(get(aCartLists), get(cartWriter.sChanges)))

/**
 * The server's own flag is out of date once a tick is waiting, so the lines are counted instead.
 * Closed stores are left out.
 */
export const sShownCheckAll = derived(get =>
  get(cartWriter.sChanges).some(({edit}) => edit.checked !== undefined)
    ? linesOf(onlyOpenStores(get(sShownCart))).every(isTicked)
    : get(aCheckAll),
)

export const cartWithChanges = (stores: CartStoreRecord[], changes: RowChange[]) =>
  changes.length > 0 ? stores.map(store => storeWithChanges(store, changes)) : stores

function storeWithChanges(store: CartStoreRecord, changes: RowChange[]) {
  const products = store.products.map(line =>
    withChanges(line, changes, [line.id, storeRowId(store.store_i), ALL_ROWS]),
  )
  // An unchanged store keeps its identity and the server's `check_all`; otherwise `+` turns the
  // new result into 1 or 0.
  if (products.every((line, index) => line === store.products[index])) return store
  return {...store, products, check_all: +products.every(isTicked)}
}
