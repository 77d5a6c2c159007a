/*
 * Checks how a store's figures are written and how its share link is built.
 */
import {CORE_MARKET} from '@/core/environment'

import {figuresOf, storeLink} from './rules'

// 4.56 is rounded to "4.6", and "98" and "98%" both end in a single "%".
test.each([
  [0, '', ['0.0/5.0', '0', '0', '0%']],
  [4.56, '98', ['4.6/5.0', '0', '0', '98%']],
  [4, '98%', ['4.0/5.0', '0', '0', '98%']],
])('a rating of %d and a success of "%s"', (rating_count, persentase_count, values) => {
  const store = {rating_count, persentase_count, product_count: '', product_sold_count: ''}
  expect(figuresOf(store).map(({value}) => value)).toEqual(values)
})

// Unescaped, the "&" would end `value` at "a" and add a second `type`.
test("a slug can't add to the store's link", () => {
  expect(storeLink({store_url: 'a&type=b'})).toBe(
    `${CORE_MARKET}/store/a%26type%3Db?type=store&value=a%26type%3Db`,
  )
})
