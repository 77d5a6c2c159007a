/*
 * Checks how a typed quantity is fitted to the stock and the typing limit, and which notice wins
 * when both are exceeded.
 */
import {fitTypedQuantity} from './rules'

test.each([
  [0, 10, {quantity: 1}],
  [10, 10, {quantity: 10}],
  [99, 10, {quantity: 10, notice: 'Jumlah melebihi stok'}],
  [1000, 5000, {quantity: 1000}],
  [2500, 5000, {quantity: 1000, notice: 'Maksimal 1000'}],
  [6000, 5000, {quantity: 5000, notice: 'Jumlah melebihi stok'}],
])('typing %d with a stock of %d gives %j', (typed, stock, fitted) => {
  expect(fitTypedQuantity(typed, stock)).toEqual(fitted)
})
