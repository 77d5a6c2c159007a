/*
 * Holds a product's wishlist flag in local state, with the two tasks that change it. Calling `add`
 * or `remove` doesn't move the flag; a result that passes its check does, and `isBusy` follows the
 * loading of both tasks.
 */
import {useState} from 'react'

import {agreed} from '@/core/api/envelope'
import {useTaskResult} from '@/core/tasks/useTaskResult'

import {DoAddToWishlist, DoRemoveToWishlist} from '../wishlist/wishlistState'

/** The wishlist state of a single button: other buttons on the page don't notice its changes. */
export function useWishlisted(variationId: string, isAtFirst: boolean) {
  // `isAtFirst` counts at mount; a later value doesn't change the flag.
  const [isWishlisted, setWishlisted] = useState(isAtFirst)
  const adding = DoAddToWishlist()
  const removing = DoRemoveToWishlist()

  useTaskResult(adding, result => agreed(result) && setWishlisted(true))
  useTaskResult(removing, result => result && setWishlisted(false))

  return {
    isWishlisted,
    isBusy: adding.loading || removing.loading,
    add: () => void adding.execute({id: variationId, qty: '1'}),
    remove: () => void removing.execute({id: variationId}),
  }
}

export type Wishlisted = ReturnType<typeof useWishlisted>
