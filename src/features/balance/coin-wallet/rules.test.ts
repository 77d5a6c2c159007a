/*
 * Pins down the fee calculation, the limits of a top-up and the way amounts are written.
 */
import {amountText, isTopUpAmount, topUpFee} from './rules'

// The columns are type, fee, minimum, maximum, amount and expected fee. 1.5 % of 30,000 is 450,
// which the minimum lifts to 1,000. Where the minimum of 9,000 exceeds the maximum of 2,000, the
// maximum wins. A maximum that is no number sets no limit.
test.each([
  ['Money', '2500.75', '9000', '1', 200_000, 2_500],
  ['Percent', '1.5', '1000', '5000', 30_000, 1_000],
  ['Percent', '1.5', '1000', '5000', 200_000, 3_000],
  ['Percent', '1.5', '1000', '5000.9', 1_000_000, 5_000],
  ['Percent', '1.5', '9000', '2000', 200_000, 2_000],
  ['Percent', '2.5', '', 'tanpa batas', 20_020, 500.5],
  ['Percent', '', '', '', 200_000, 0],
])('a %s fee of "%s" between "%s" and "%s" on %d is %d', (type, fee, min, max, amount, due) => {
  const terms = {
    payment_method_fee_type: type,
    payment_method_fee: fee,
    payment_method_fee_min: min,
    payment_method_fee_max: max,
  }
  expect(topUpFee(terms, amount)).toBe(due)
})

test('both limits of a top-up are included', () => {
  const amounts = [19_999, 20_000, 10_000_000, 10_000_001]
  expect(amounts.filter(isTopUpAmount)).toEqual([20_000, 10_000_000])
})

test('a fraction is cut after two digits', () => {
  expect([0, 203_000, 1234.5, 1234.5699].map(amountText)).toEqual([
    '0',
    '203.000',
    '1.234,5',
    '1.234,56',
  ])
})

test('a fee that is whole shows as whole, whatever floating point makes of it', () => {
  expect(amountText(200_000 * (0.7 / 100))).toBe('1.400')
})
