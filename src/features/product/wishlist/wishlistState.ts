import {agreed, type Answer} from '@/core/api/envelope'
import {sToken} from '@/core/member/cells'
import {memberCell} from '@/core/state/cells'
import type {Task, TaskStore} from '@/core/tasks/runTask'
import {useTask} from '@/core/tasks/useTask'
import {refreshCounters} from '@/shared/notifications/counters'

import {
  changedWishlist,
  postAddToWishlist,
  removeAddToWishlist,
  type WishlistAnswer,
  type WishlistRecord,
} from './wishlistApi'

/** The wishlist as the server last sent it. */
export const aWishlist = memberCell<WishlistRecord[]>('wishlist', [])

async function takeChangedList(store: TaskStore, answer: WishlistAnswer | undefined) {
  if (!answer || store.hasMemberLeft()) return undefined
  store.set(aWishlist, answer.data)
  refreshCounters(store)
  return answer
}

/** `id` is the id of a variation. Returns the server's answer, even if that is a refusal. */
export const addToWishlistTask: Task<[{id: string; qty: string}], Answer> =
  store =>
  async ({id, qty}) => {
    const answer = await postAddToWishlist(store.snapshot(sToken), id, qty)
    return agreed(answer) ? takeChangedList(store, changedWishlist(answer)) : answer
  }

/**
 * `id` is the id of a variation. Returns the new wishlist, or undefined when the removal failed.
 */
export const removeToWishlistTask: Task<[{id: string}], WishlistRecord[] | undefined> =
  store =>
  async ({id}) => {
    const answer = await removeAddToWishlist(store.snapshot(sToken), id)
    return (await takeChangedList(store, answer))?.data
  }

export const DoAddToWishlist = () => useTask(addToWishlistTask)
export const DoRemoveToWishlist = () => useTask(removeToWishlistTask)
