/*
 * Shows that the audit accepts the seeded state and notices damage. Each case starts from a new
 * state, spoils one thing and expects a matching finding.
 */
import {storeAccount, transfer} from '../balance/ledger.ts'
import {orderWithCode} from '../orders/book.ts'
import {moveItem} from '../orders/items.ts'
import {STATUS} from '../orders/model.ts'
import {demoOrders} from '../orders/seed/demoOrders.ts'
import {createState, type State} from '../state.ts'
import {audit} from './audit.ts'

function itemOf(state: State, code: string) {
  const [item] = orderWithCode(state, code).items
  if (!item) throw new Error(`${code} is empty`)
  return item
}

/**
 * Returns the item's own array, not a copy, so that `pop`, `copyWithin` and `fill` damage the
 * state itself.
 */
const soldCodes = (state: State) => itemOf(state, demoOrders.withCodes).codes

/**
 * The money leaves `held` and the item is done, so the held totals still agree. Only the
 * comparison of each store's earnings can notice this.
 */
function payWrongStore(state: State) {
  const item = itemOf(state, demoOrders.sent)
  const line = {from: 'held', to: storeAccount('other'), kind: 'sale'} as const
  transfer(state.ledger, {...line, amount: item.price * item.qty, reference: demoOrders.sent})
  moveItem(item, STATUS.done)
}

function repeatLine({ledger}: State, reference: string) {
  // `filter` finishes its copy before `push` begins, so the matching lines are doubled exactly
  // once.
  ledger.push(...ledger.filter(line => line.reference === reference))
}

test('the seeded books balance', () => {
  expect(audit(createState())).toEqual([])
})

// Turning codes `[A, B, C]` into `[B, C, C]` keeps their number, so that case needs the check for
// different codes.
test.each<[string, (state: State) => unknown, RegExp]>([
  ['no refund', state => moveItem(itemOf(state, demoOrders.sent), STATUS.cancelled), /^held/],
  ['the wrong store paid', payWrongStore, /earned on/],
  ['a top-up credited twice', state => repeatLine(state, 'TU5002'), /credited for TU5002/],
  ['a withdrawal taken twice', state => repeatLine(state, 'WD1001'), /taken for WD1001/],
  ['a lost code', state => soldCodes(state).pop(), /^codes of/],
  ['a code sold twice', state => soldCodes(state).copyWithin(0, 1), /^different codes/],
  ['an invented code', state => soldCodes(state).fill('X', 0, 1), /^unknown codes/],
])('the audit finds %s', (_, spoil, finding) => {
  const state = createState()
  spoil(state)
  // Other findings may appear beside the expected one, since one fault can upset several sums.
  expect(audit(state)).toContainEqual(expect.stringMatching(finding))
})
