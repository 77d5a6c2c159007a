/*
 * Checks that cart work survives the end of a session without blocking the cart or getting lost. A
 * reading that was under way is dropped, while a quantity that still waited is kept and sent once
 * the member signs in again. Each test compares the line stored in the sandbox with the one that
 * the screen would show.
 */
import {waitFor} from '@testing-library/react-native'

import {MP_CART_LIST, PROFILE} from '@/core/api/endpoints'
import {getProfile} from '@/core/member/api'
import {readCell} from '@/core/state/cells'
import {runTask} from '@/core/tasks/runTask'
import {delay} from '@/core/timing'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'

import {demoAccounts} from '../../../../sandbox/account/demoAccounts.ts'
import {demoGoods} from '../../../../sandbox/cart/seed.ts'
import {requestCheckoutTask} from '../state/beginCheckout'
import {aCartLists} from '../state/cells'
import {LEGACY_CART} from '../state/designs'
import {linesOf} from '../state/rules'
import {setQuantity} from './cartEdits'
import {cartWriter} from './cartWriter'
import {rereadInTurn} from './rereadCart'
import {sShownCart} from './shownCart'
import {loadCart} from './useCartLoad'

const sandbox = setUpSandbox()

const stored = () => sandbox.state.cart.of(demoAccounts.buyer.id).lines[0]
const shownQuantity = () => linesOf(readCell(sShownCart))[0]?.product_qty
/**
 * Replaces only the quantity delay in a copy of the design. A delay of 0 puts the change in the
 * queue at once; a longer one leaves it waiting on a timer.
 */
const order = (qty: number, delayMs: number) => {
  const design = {...LEGACY_CART, delaysMs: {...LEGACY_CART.delaysMs, quantity: delayMs}}
  setQuantity(design, stored()?.id ?? '', qty)
}

/**
 * Ends the session as the server does. The cart's cells are then emptied until the member signs in
 * again.
 */
async function refuseSession() {
  sandbox.fail({path: PROFILE, status: 401, times: 1})
  await getProfile(demoAccounts.buyer.token)
}
const isPutAway = () => waitFor(() => expect(readCell(aCartLists)).toEqual([]))

beforeEach(async () => {
  signInAs('buyer')
  sandbox.state.cart.fill(demoAccounts.buyer.id, [{productId: demoGoods.instant.id}])
  await loadCart(LEGACY_CART)
  await cartWriter.flush()
})

test('a cart that was being read when the session ended can be paid for after signing in', async () => {
  const slow = sandbox.fail({path: MP_CART_LIST, hold: true, times: 1})
  const reading = rereadInTurn(LEGACY_CART)
  // Queues behind the held reading, so its request can't go out before `slow.release()`.
  order(2, 0)
  await refuseSession()
  await isPutAway()
  slow.release()
  // The answer arrives after the member has left, so the turn is dropped and resolves to false.
  expect(await reading).toBe(false)

  signInAs('buyer')
  expect(await runTask(requestCheckoutTask, LEGACY_CART)).toBe(true)
  expect(shownQuantity()).toBe(stored()?.qty)
})

// The cells are emptied 100 ms after the refusal, so one of these changes is due before that, and
// one after it.
test.each([50, 150])(
  'a quantity that was to be sent %d ms later, without a session, is sent after signing in',
  async delayMs => {
    order(2, delayMs)
    await refuseSession()
    await isPutAway()
    // By now the timer has run out in both cases. Without a member, `sendNow` leaves the change
    // waiting, so the stored quantity is still 1.
    await delay(delayMs)
    expect(stored()?.qty).toBe(1)

    signInAs('buyer')
    await waitFor(() => expect(stored()?.qty).toBe(2))
    // The sandbox stores the 2 before the app has handled the answer, so the shown quantity is
    // compared only when the queue is empty.
    await waitFor(() => expect(readCell(cartWriter.sIsBusy)).toBe(false))
    expect(shownQuantity()).toBe(2)
  },
)
