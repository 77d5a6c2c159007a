/*
 * Runs the cart's promo functions against the sandbox server, with scripted answers to the voucher
 * request. Each test signs in, fills a basket, loads the cart and applies HEMAT20, which is worth
 * 20,000 here. The checks then compare `sCoupon`, the discount on screen, with the promo that the
 * sandbox basket holds. `renew` needs the writer's turn, so it is called through
 * `cartWriter.askInTurn`.
 */
import {MP_CART_VOUCHER} from '@/core/api/endpoints'
import {readCell} from '@/core/state/cells'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'

import {demoAccounts} from '../../../../sandbox/account/demoAccounts.ts'
import {demoGoods} from '../../../../sandbox/cart/seed.ts'
import {cartWriter} from '../editing/cartWriter'
import {loadCart} from '../editing/useCartLoad'
import {LEGACY_CART} from '../state/designs'
import {applyPromo, cartPromo, sCoupon} from './state'

const sandbox = setUpSandbox()
const {buyer} = demoAccounts

const NO = {body: {status: false, message: 'Kode promo sudah dipakai'}}
const ONLY_OVO = 'Promo hanya berlaku untuk transaksi yang dibayar dengan OVO'
/**
 * It has a status of true but grants nothing: the list is empty and the message holds the server's
 * reason.
 */
const WORDS = {body: {status: true, message: ONLY_OVO, data: []}}
const UNCLEAR = {body: {status: true, message: 'Promo sedang kami proses', data: []}}
/**
 * The same code is granted, but for 100 instead of 20,000, so the total on screen would no longer
 * be right.
 */
const LESS = {body: {status: true, data: [{voucher_code: 'HEMAT20', voucher_money: 100}]}}

// `answers` are served in order, once each, and later requests reach the sandbox's own logic.
// `pays` tells whether the payment may go ahead, and `keeps` whether the promo remains applied.
// With `[NO]`, the second request is granted, so both are true. With `[NO, {status: 429}]`,
// nothing is known about the promo, so the payment stops but the promo stays.
test.each([
  {answers: [], pays: true, keeps: true},
  // A server may refuse a code only because it already holds it. Requested again after a cancel, it
  // is granted.
  {answers: [NO], pays: true, keeps: true},
  {answers: [{status: 403}], pays: false, keeps: true},
  {answers: [{status: 500}], pays: false, keeps: true},
  {answers: [{cut: true}], pays: false, keeps: true},
  {answers: [NO, {status: 429}], pays: false, keeps: true},
  {answers: [NO, NO], pays: false, keeps: false},
  {answers: [WORDS], pays: true, keeps: true},
  {answers: [LESS], pays: false, keeps: false},
])('a payment whose promo is renewed: %j', async ({answers, pays, keeps}) => {
  signInAs('buyer')
  const basket = sandbox.state.cart.fill(buyer.id, [{productId: demoGoods.instant.id}])
  await loadCart(LEGACY_CART)
  await applyPromo('HEMAT20')
  const renew = async () => (await cartWriter.askInTurn(cartPromo.renew))?.status

  // The sandbox applies the newest rule first, so the answers are added in reverse.
  answers.toReversed().forEach(each => sandbox.fail({path: MP_CART_VOUCHER, times: 1, ...each}))
  // `renew` has to finish before `sCoupon` is read. Array elements are evaluated in order, so the
  // `await` comes first.
  expect([await renew(), readCell(sCoupon)]).toEqual([pays, keeps ? 20_000 : 0])

  // Whatever the answers were, the next payment may go out, and charges what the screen shows.
  expect(await renew()).toBe(true)
  // A basket without a promo counts as 0, which must match a coupon of 0 on screen.
  expect(basket.promo?.discount ?? 0).toBe(readCell(sCoupon))
})

test('words in place of a promo leave the applied one, and else cancel what the server may hold', async () => {
  signInAs('buyer')
  const basket = sandbox.state.cart.fill(buyer.id, [{productId: demoGoods.instant.id}])
  await loadCart(LEGACY_CART)
  const refusal = {status: false, message: ONLY_OVO}

  sandbox.fail({path: MP_CART_VOUCHER, times: 1, afterWork: true, ...WORDS})
  // No promo was applied before, so the basket must end up without one, even if the server took
  // the code before it answered.
  expect([await applyPromo('HEMAT20'), basket.promo]).toEqual([refusal, undefined])

  await applyPromo('HEMAT20')
  sandbox.fail({path: MP_CART_VOUCHER, times: 1, ...WORDS})
  // HEMAT20 was applied first, so the same words in answer to RECEH must leave its 20,000 in
  // place.
  expect([await applyPromo('RECEH'), readCell(sCoupon)]).toEqual([refusal, 20_000])
  expect(basket.promo?.discount).toBe(20_000)
})

test('a promo that is no longer renewed does not outlive an unclear answer to another code', async () => {
  signInAs('buyer')
  const basket = sandbox.state.cart.fill(buyer.id, [{productId: demoGoods.instant.id}])
  await loadCart(LEGACY_CART)
  await applyPromo('HEMAT20')
  // The lower discount makes this renewal remove HEMAT20. Applied again below, the code is held
  // but no longer checked before a payment.
  sandbox.fail({path: MP_CART_VOUCHER, times: 1, ...LESS})
  await cartWriter.askInTurn(cartPromo.renew)
  await applyPromo('HEMAT20')

  sandbox.fail({path: MP_CART_VOUCHER, times: 1, afterWork: true, ...UNCLEAR})
  await applyPromo('RECEH')
  // The unclear answer must have removed HEMAT20. With no promo left, `renew` lets the payment
  // through, and the basket and the screen must agree on the discount.
  expect(await cartWriter.askInTurn(cartPromo.renew)).toEqual({status: true})
  expect(basket.promo?.discount ?? 0).toBe(readCell(sCoupon))
})
