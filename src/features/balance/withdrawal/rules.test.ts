/*
 * Checks the withdrawal limits at their edges and the reading of typed account numbers.
 */
import {accountNumberOf, amountProblem, STORE_MAX_AMOUNT} from './rules'

// The last row breaks two limits; the balance is reported first.
test.each([
  [19_999, 100_000, 'belowMinimum'],
  [20_000, 20_000, undefined],
  [20_001, 20_000, 'aboveBalance'],
  [1_000_000_000, 2_000_000_000, undefined],
  [1_000_000_001, 2_000_000_000, 'aboveMaximum'],
  [1_000_000_001, 100_000, 'aboveBalance'],
])('a store that withdraws %d of %d: %s', (amount, balance, problem) =>
  expect(amountProblem(amount, balance, STORE_MAX_AMOUNT)).toBe(problem),
)

// One character other than a digit or dot empties the whole result.
test.each([
  ['012.345.678', '012345678'],
  ['12-345', ''],
])('%j is the account number %j', (typed, number) => expect(accountNumberOf(typed)).toBe(number))
