/*
 * Pins down the edge cases of the product rules: strict comparison, empty ids and escaping.
 */
import {isOnWishlist, isOwnProduct, productLink} from './rules'

test.each([
  [1, true],
  ['1', false],
  [0, false],
  [undefined, false],
])('a wishlist status of %p is kept: %p', (wishlist_status, isKept) => {
  expect(isOnWishlist({wishlist_status})).toBe(isKept)
})

// Two empty store ids are equal, yet nobody owns such a product.
test.each([
  ['7', {store_id: '7'}, true],
  ['7', {store_id: '8'}, false],
  ['', {store_id: ''}, false],
  ['7', null, false],
])('a product of store %p, seen by %p, is their own: %p', (store_id, profile, isOwn) => {
  expect(isOwnProduct({store_id}, profile)).toBe(isOwn)
})

// Unescaped, the slug's `&type=store` would add a second `type` to the link. An empty slug falls
// back to the id.
test.each([
  ['a&type=store', 'https://m.test/p?type=product-slug&value=a%26type%3Dstore'],
  ['', 'https://m.test/p?type=product-productid&value=7'],
])('a page opened with the slug %p shares %s', (slug, link) => {
  expect(productLink({variation_url: 'https://m.test/p', variation_id: '7'}, slug)).toBe(link)
})
