/*
 * Checks how product and cart records become the items of analytics events: which fields are kept,
 * which figures become numbers, and what a missing record gives.
 */
import {getBuyNowProduct, getProduct, getSelectedCart} from './items'

const line = {id: '1', checked: '1', product_qty: '2', product_price: '1500.50'}

test('a product item has numeric copies of its figures and no other fields of the record', () => {
  // The text after a figure is ignored, so '12 rb' gives 12. 'x' has no figure and gives NaN, not
  // an error or 0.
  const product = {id: '7', terjual: '12 rb', master_percentage: '2.5', master_price: 'x', stock: 3}
  const item = getProduct(product)

  expect(item).toMatchObject({
    id: '7',
    terjual: '12 rb',
    terjual_new: 12,
    discount: '2.5',
    discount_new: 2.5,
    master_price: NaN,
  })
  expect(item).not.toHaveProperty('stock')
})

test('only ticked lines become cart items, and only buy-now has the numeric price', () => {
  expect(getSelectedCart([{...line, id: '2', checked: '0'}, line])).toEqual([
    {item_id: '1', quantity: '2'},
  ])
  expect(getBuyNowProduct(line)).toEqual({item_id: '1', quantity: '2', product_price: 1500.5})
})

test('nothing maps to an empty result', () => {
  expect([getProduct(null), getSelectedCart(undefined), getBuyNowProduct(undefined)]).toEqual([
    {},
    [],
    {},
  ])
})
