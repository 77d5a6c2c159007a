import {agreed} from '@/core/api/envelope'
import {sIsMember, sToken} from '@/core/member/cells'
import {showSnackbar} from '@/core/snackbar'
import {derived, memberCell, readCell, resetCell, writeCell} from '@/core/state/cells'
import type {Task} from '@/core/tasks/runTask'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {useTask} from '@/core/tasks/useTask'

import {getWishlist, holds, multipleRemoveWishlist, type WishlistChoice} from './wishlistApi'
import {aWishlist, removeToWishlistTask} from './wishlistState'

/** Despite its name, tells whether products can be ticked for removal. */
export const aIsWishlistSet = memberCell('isWishlistSet', false)

/** The ticked products, in the order in which they were ticked. */
export const aCheckedWishlist = memberCell<WishlistChoice[]>('checkedWishlist', [])

/** The ticked products, without those that have left the wishlist since. */
export const sWishlistSelection = derived(get =>
  get(aCheckedWishlist).filter(entry => holds(get(aWishlist), entry.variation_id)),
)

export const toggleWishlistChoice = (variation_id: string) =>
  writeCell(aCheckedWishlist, checked =>
    holds(checked, variation_id)
      ? checked.filter(entry => entry.variation_id !== variation_id)
      : [...checked, {variation_id}],
  )

export function setSelectMode(isOn: boolean) {
  writeCell(aIsWishlistSet, isOn)
  resetCell(aCheckedWishlist)
}

const fetchWishList: Task<[], boolean> =
  ({set, snapshot, hasMemberLeft}) =>
  async () => {
    if (!snapshot(sIsMember)) return true

    const answer = await getWishlist(snapshot(sToken))
    if (hasMemberLeft()) return false
    if (!agreed(answer)) return false
    // A removal may have changed the cell in the meantime. This answer is then out of date.
    if (readCell(aWishlist) === snapshot(aWishlist)) set(aWishlist, answer.data ?? [])
    return true
  }

export const DoFetchWishList = () => useTask(fetchWishList)

const REMOVAL_KEY = 'removeFromWishlist'
/** The new list and the message appear after this time, when the confirmation dialog has closed. */
const OUTCOME_DELAY_MS = 500

let lastRemoval: Promise<unknown> = Promise.resolve()

/**
 * Runs removals one after the other, since a late answer with an older list would restore removed
 * products.
 */
function afterOtherRemovals<Result>(remove: () => Result | Promise<Result>) {
  const removal = lastRemoval.then(remove)
  lastRemoval = removal.catch(() => {})
  return removal
}

const tellRemoval = (hasWorked: boolean) =>
  showSnackbar(hasWorked ? 'Sukses menghapus dari wishlist' : 'Gagal menghapus dari wishlist')

const removeEntryTask: ExclusiveTask<[WishlistChoice]> = store => async entry => {
  const remove = () => removeToWishlistTask(store)({id: entry.variation_id})
  const list = await afterOtherRemovals(remove)
  if (!store.hasMemberLeft()) tellRemoval(list !== undefined)
}

/**
 * Removes the products one by one. If one removal fails, those removed before it stay on screen
 * until the next load.
 */
const removeSelectionTask: ExclusiveTask =
  ({set, reset, snapshot, hasMemberLeft}) =>
  async () => {
    const remove = () => multipleRemoveWishlist(snapshot(sToken), snapshot(sWishlistSelection))
    const answer = await afterOtherRemovals(remove)
    reset(aCheckedWishlist)

    setTimeout(() => {
      if (hasMemberLeft()) return
      if (answer) {
        setSelectMode(false)
        set(aWishlist, answer.data)
      }
      tellRemoval(answer !== undefined)
    }, OUTCOME_DELAY_MS)
  }

export const DoRemoveEntry = (variationId = '') =>
  useExclusiveTask(`${REMOVAL_KEY}/${variationId}`, removeEntryTask)
export const DoRemoveSelection = () => useExclusiveTask(REMOVAL_KEY, removeSelectionTask)
