/*
 * Tests store withdrawals through the API, each on a fresh sandbox with a known store balance:
 * which requests are refused without moving money, and how a second request fails before and after
 * the first is paid out.
 */
import {demoAccounts} from '../../account/demoAccounts.ts'
import {createSandbox} from '../../createSandbox.ts'
import {callerOf} from '../../testing/caller.ts'
import {balanceOf, setBalance, storeAccount} from '../ledger.ts'

const {seller} = demoAccounts
const STORE = storeAccount('1')
const REQUEST = {
  bank: 'Bank Samudra',
  accname: seller.name,
  rekening: '5270310008',
  total: '50000',
  pin: seller.pin,
}

function storeWith(balance: number) {
  const sandbox = createSandbox()
  setBalance(sandbox.state.ledger, STORE, balance)
  const withdraw = (changes = {}) =>
    callerOf(sandbox, seller.token).multipart('/marketplace/withdraw/store', {
      ...REQUEST,
      ...changes,
    })
  return {sandbox, withdraw}
}

// Each case changes one field of a valid request. 19999 is one below the minimum and 100001 one
// above the balance; the last number is well formed but isn't the store's account.
test.each([
  {total: 'NaN'},
  {total: '19999'},
  {total: '100001'},
  {pin: '000000'},
  {rekening: '12345678'},
])('a withdrawal with %j is refused, and moves nothing', async changes => {
  const {sandbox, withdraw} = storeWith(100_000)
  expect((await withdraw(changes)).status).toBe(false)
  expect(balanceOf(sandbox.state.ledger, STORE)).toBe(100_000)
})

test('a store withdraws one at a time, and once a day', async () => {
  const {sandbox, withdraw} = storeWith(100_000)
  expect((await withdraw()).status).toBe(true)
  expect((await withdraw()).message).toBe('Penarikan sebelumnya masih diproses')
  // Running the delayed payout ends the pending state, so the next refusal must come from the
  // daily limit.
  sandbox.otherSide.hurry()
  expect((await withdraw()).message).toMatch(/1x dalam 1 hari/)
  expect(balanceOf(sandbox.state.ledger, STORE)).toBe(50_000)
})
