/*
 * Checks the address that hands an order over to the web checkout, and how a cart gathers the
 * three transaction fields that this address needs.
 */
import {CORE_MARKET} from '@/core/environment'

import {completeTransaction, webCheckoutUrl} from './webCheckout'

const KEY = '0123456789abcdef0123456789abcdef01234567'
const transaction = {
  transaction_id: 'TX9',
  transaction_date: '2024-01-02',
  transaction_signature: 'c2ln==',
}

test('the address carries the signature as it came, and the digest', async () => {
  // The SHA-256 of the id, amount, key and date, joined by hyphens in this order.
  const digest = 'f54bffec8adee393f673273888f47dffba9d571fadaac42cb4feeebf0e8ea447'
  expect(await webCheckoutUrl({kind: 'cart', transaction, amount: 150_000}, KEY)).toBe(
    `${CORE_MARKET}/checkoutmobile?product=c2ln==&detail=${digest}&type=cart`,
  )
})

test.each([
  ['', {}],
  [KEY, {transaction_id: ''}],
  [KEY, {transaction_date: undefined}],
  [KEY, {transaction_signature: ''}],
])('there is no address with the key "%s" and %j', async (key, missing) => {
  const handOff = {kind: 'buyNow', transaction: {...transaction, ...missing}, amount: 1} as const
  expect(await webCheckoutUrl(handOff, key)).toBeUndefined()
})

test('a cart keeps the first texts that an open store has given', () => {
  const other = {transaction_id: 'TX1', transaction_date: '2020-01-01', transaction_signature: 'x'}
  // The closed store's "TX1" is skipped. The first line of the open store lacks only its id, so
  // "TX9" comes from the second.
  const kept = completeTransaction({}, [
    {store_status: '0', products: [other]},
    {store_status: '1', products: [{...other, ...transaction, transaction_id: ''}, transaction]},
  ])
  expect(kept).toEqual(transaction)
  // A transaction that is already complete keeps its own fields.
  expect(completeTransaction(kept, [{store_status: '1', products: [other]}])).toEqual(transaction)
})
