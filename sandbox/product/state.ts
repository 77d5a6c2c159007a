import type {Review} from './model.ts'
import {firstWishlists} from './seed/wishlists.ts'

export const createProductState = () => ({
  /** By product id, the latest first. Filled when first read: go through `reviews.ts`. */
  reviews: new Map<string, Review[]>(),
  /** Product ids by member id, the latest first. */
  wishlists: firstWishlists(),
})
