import type {Product, Store} from '../catalogue/model.ts'
import {serverTime} from '../frame/formats.ts'
import type {State} from '../state.ts'
import type {Review} from './model.ts'
import {firstReviewsOf} from './seed/reviews.ts'

/** The latest first. */
export function reviewsOf(state: State, product: Product): Review[] {
  const reviews = state.product.reviews.get(product.id) ?? firstReviewsOf(product.id)
  state.product.reviews.set(product.id, reviews)
  return reviews
}

/** The reviews of all products of a store, the latest first. */
export const reviewsOfStore = (state: State, store: Store) =>
  Array.from(state.catalogue.products.values())
    .filter(product => product.storeId === store.id)
    .flatMap(product => reviewsOf(state, product))
    .sort((one, other) => other.created.localeCompare(one.created))

/** The average to one decimal, or 0 without reviews. */
export function averageStars(reviews: readonly Review[]) {
  const stars = reviews.reduce((sum, review) => sum + review.stars, 0)
  return reviews.length === 0 ? 0 : Math.round((10 * stars) / reviews.length) / 10
}

export const storeRating = (state: State, store: Store) =>
  averageStars(reviewsOfStore(state, store))

/** Adds a buyer's review and updates the product's rating. */
export function addReview(
  state: State,
  product: Product,
  written: Pick<Review, 'stars' | 'text' | 'author'>,
) {
  const reviews = reviewsOf(state, product)
  const id = `${product.id}${String(reviews.length + 1).padStart(3, '0')}`
  reviews.unshift({...written, id, productId: product.id, created: serverTime()})
  product.rating = averageStars(reviews)
}
