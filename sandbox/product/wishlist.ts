import type {State} from '../state.ts'

/** The products that a member keeps, the latest first. One that was deleted since is gone. */
export const wishlistOf = (state: State, memberId: string) =>
  (state.product.wishlists.get(memberId) ?? []).flatMap(
    id => state.catalogue.products.get(id) ?? [],
  )

export const isWished = (state: State, memberId: string, productId: string) =>
  state.product.wishlists.get(memberId)?.includes(productId) ?? false
