import type {State} from '../state.ts'

/**
 * The products in a member's wishlist, the latest first. Products that were deleted are left out.
 */
export const wishlistOf = (state: State, memberId: string) =>
  (state.product.wishlists.get(memberId) ?? []).flatMap(
    id => state.catalogue.products.get(id) ?? [],
  )

export const isWished = (state: State, memberId: string, productId: string) =>
  state.product.wishlists.get(memberId)?.includes(productId) ?? false
