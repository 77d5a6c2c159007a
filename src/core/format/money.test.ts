/*
 * Pins how amounts are written with grouping dots and read back as digits, by feeding tables of
 * inputs to the helpers of `money`. Missing amounts give empty texts, while NaN stays a word
 * without "Rp".
 */
import {
  amountDigits,
  elimatePoint,
  isNumber,
  thousandSeparator,
  toAddNumber,
  toCurrency,
  toNumberOnly,
} from './money'

test.each([
  [0, '0', 'Rp0'],
  [999, '999', 'Rp999'],
  [1000, '1.000', 'Rp1.000'],
  ['15000', '15.000', 'Rp15.000'],
  [-1000000, '-1.000.000', 'Rp-1.000.000'],
  ['1.250.000', '1.250.000', 'Rp1.250.000'],
  [NaN, 'NaN', 'NaN'],
  [null, '', ''],
  [undefined, '', ''],
])('%p is written %p and %p', (amount, grouped, currency) => {
  expect(thousandSeparator(amount)).toBe(grouped)
  expect(toCurrency(amount)).toBe(currency)
})

test('a written amount can be read back', () => {
  expect(toNumberOnly('Rp 1.250.000,-')).toBe('1250000')
  expect(elimatePoint('1.250.000')).toBe('1250000')
  expect(elimatePoint(undefined)).toBe('')
})

// For "IDR 1,500,000.00" the first replacement finds no cents right after a comma, the second cuts
// ".00", and the digits left are 1500000.
test.each([
  ['Rp50.000,00', '50000'],
  ['Rp 1.000.000,-', '1000000'],
  ['IDR 1,500,000.00', '1500000'],
  ['1.50', '150'],
  ['96.8,', '968'],
  ['abc', ''],
])('the amount %p has the digits %p', (typed, digits) => expect(amountDigits(typed)).toBe(digits))

// The value is tested as text: undefined fails on its letters, -1 on its sign.
test.each([
  ['012', true],
  [12, true],
  ['', true],
  ['1a', false],
  ['1.5', false],
  [-1, false],
  [undefined, false],
])('isNumber(%p) is %p', (value, expected) => expect(isNumber(value)).toBe(expected))

test('counters add up as numbers, the missing ones as 0', () => {
  // Texts are converted before adding: 0 + 3 + 0 + 4 + 0 + 10.
  expect(toAddNumber(undefined, '3', '', 4, null, '10')).toBe(17)
})
