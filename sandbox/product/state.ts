import type {Review} from './model.ts'
import {firstWishlists} from './seed/wishlists.ts'

export const createProductState = () => ({
  /** By product id, the latest first. Read them with `reviewsOf`, which creates the seeded ones. */
  reviews: new Map<string, Review[]>(),
  /** Product ids by member id, the latest first. */
  wishlists: firstWishlists(),
})
