import type {Review} from './model.ts'

export const createProductState = () => ({
  /** By product id, the latest first. Filled when first read: go through `reviews.ts`. */
  reviews: new Map<string, Review[]>(),
  /** Product ids by member id, the latest first. */
  wishlists: new Map<string, string[]>(),
})
