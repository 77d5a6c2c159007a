import {agreed, failureMessage} from '@/core/api/envelope'
import {showSnackbar} from '@/core/snackbar'
import {derived, memberCell, writeCell} from '@/core/state/cells'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {addToWishlistTask} from '@/features/product/wishlist/wishlistState'

import {cartWriter} from '../editing/cartWriter'
import {deleteLine} from '../editing/deleteLines'
import {sUnsavedNotes} from '../editing/noteEdits'
import {cartWithChanges, sShownCart} from '../editing/shownCart'
import {aCartListNoItem, aCartListStoreClosed} from '../state/cells'
import {REVAMPED_CART} from '../state/designs'
import type {CartProductRecord} from '../state/types'
import {cartEntries} from './rules'

export const sCartEntries = derived(get => {
  const unsaved = get(sUnsavedNotes).map(({lineId, text}) => ({rowId: lineId, edit: {note: text}}))
  return cartEntries({
    available: cartWithChanges(get(sShownCart), unsaved),
    closed: get(aCartListStoreClosed),
    outOfStock: get(aCartListNoItem),
  })
})

export const sIsSavingNote = derived(get =>
  get(cartWriter.sChanges).some(({edit}) => edit.note !== undefined),
)

/**
 * `show` becomes true when the server refuses the checkout because of a missing note. Products
 * without their note then say so.
 */
export const aNotesValidation = memberCell('aNotesValidation', {show: false})

/**
 * Lines in the cart whose `wishlist_status` is outdated: their product is already in the wishlist.
 */
export const aWishlistedLines = memberCell<string[]>('wishlistedCartLines', [])

export function forgetLastVisit() {
  writeCell(aNotesValidation, {show: false})
  writeCell(aWishlistedLines, [])
}

/** The wishlist comes first, so that a failed request can't lose the product. */
const moveToWishlistTask: ExclusiveTask<[CartProductRecord]> = store => async line => {
  const answer = await addToWishlistTask(store)({id: String(line.product_variation_id), qty: '1'})
  if (store.hasMemberLeft()) return
  if (!agreed(answer)) {
    return showSnackbar(failureMessage(answer, 'Gagal menambahkan ke wishlist'))
  }

  showSnackbar(answer.message || 'Berhasil menambahkan ke wishlist')
  if (await deleteLine(REVAMPED_CART, line.id)) return true
  store.set(aWishlistedLines, ids => [...ids, line.id])
}

export const DoMoveToWishlist = (lineId: string) =>
  useExclusiveTask(`moveToWishlist/${lineId}`, moveToWishlistTask)
