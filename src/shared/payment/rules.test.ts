/*
 * Checks the payment rules with tables of inputs, then the two checkout bodies as exact strings,
 * and last the cells that a new payment list changes. The rules are pure functions, while the
 * tests of the list share state: each `followPaymentList` call builds on what the earlier calls
 * left in the cells, so their order matters.
 */
import {readCell, writeCell} from '@/core/state/cells'
import {chosenMethod, paymentList} from '@/testing/paymentList'

import {buyNowCheckoutBody, cartCheckoutBody} from './checkoutRequest'
import {aFeatureFee, aSelectedPayment, choosePayment, followPaymentList} from './paymentState'
import {adminFeeFromText, balanceCovers, lacksNotes, paymentKind, totalToPay} from './rules'

// Each row sets clues against each other. A balance name beats the group and the "airtime" code,
// and "Ovo" beats a paylater group. "OVO Points" is direct because the name must match in full,
// while a group only has to contain "paylater".
test.each([
  ['DO ZEVI', '', 'PayLater', 'coins'],
  ['Di Vevir', 'airtime', 'Saldo', 'points'],
  ['Ovo', '', 'Paylater', 'phone'],
  ['Pulsa', 'AIRTIME', 'Pulsa', 'phone'],
  ['OVO Points', '', 'E-Wallet', 'direct'],
  ['Cicil', '', 'Kredit & PAYLATER', 'payLater'],
])('%s (code "%s") in the group %s is of the kind %s', (name, code, group, kind) => {
  const method = chosenMethod({payment_method_name: name, payment_method_code: code}, group)
  expect(paymentKind(method)).toBe(kind)
})

// Exactly 5000 is enough, and the other balance never helps out: 9000 points don't cover a payment
// from a `saldo` of 4999.
test.each([
  ['Do Zevi', {saldo: 5000, point: 0}, true],
  ['Do Zevi', {saldo: 4999, point: 9000}, false],
  ['Di Vevir', {saldo: 0, point: 5000}, true],
  ['Di Vevir', {saldo: 9000, point: 4999}, false],
  ['QRIS', {saldo: 0, point: 0}, true],
])('%s with the wallet %j covers 5000: %s', (name, wallet, covers) => {
  expect(balanceCovers({payment_method_name: name}, wallet, 5000)).toBe(covers)
})

// "4.500" is a whole amount with a grouping dot, and "0" is a real fee of nothing, so both beat
// `payment_fee`. "2.5%" has a dot too, but fails the pattern.
test.each([
  [{payment_fee_text: '4.500', payment_fee: 1}, 4500],
  [{payment_fee_text: '0', payment_fee: 1}, 0],
  [{payment_fee_text: 'Gratis', payment_fee: '2500'}, 2500],
  [{payment_fee_text: '1,5%', payment_fee: 2500}, 2500],
  [{payment_fee_text: '2.5%', payment_fee: 2500}, 2500],
  [{}, 0],
])('the admin fee of %j is %d', (method, fee) => {
  expect(adminFeeFromText(chosenMethod(method))).toBe(fee)
})

test.each([
  ['VOUCHER', '', false, ''],
  ['Akun', '', false, ''],
  ['Top Up', '', true, '-'],
  ['Top Up', 'ID 123', false, 'ID 123'],
])('%s with the note "%s" lacks one: %s, and sends "%s"', (category, note, lacks, sent) => {
  expect(lacksNotes({product_category_name: category, notes: note})).toBe(lacks)
  expect(buyNowCheckoutBody({id: 9, qty: 2, note}, category)).toBe(
    `{"data":[{"id":9,"qty":2,"note":"${sent}","check":1}]}`,
  )
})

// The comparison is by string, so the order of the keys counts too. The quote in each note shows
// that notes are escaped.
test("a cart's checkout names every line of the open stores, ticked or not", () => {
  const line = (id: string, checked: string) => ({id, checked, product_qty: 2, notes: `"${id}`})
  const body = cartCheckoutBody([
    {store_status: '0', products: [line('41', '1')]},
    {store_status: '1', products: [line('42', '1'), line('43', '0')]},
  ])
  expect(body).toBe(
    '{"data":[{"id":42,"qty":2,"check":1,"note":"\\"42"},{"id":43,"qty":2,"check":0,"note":"\\"43"}]}',
  )
})

describe('a new payment list', () => {
  test('adds a fee that came as a text, and keeps the last fee when it names none', () => {
    followPaymentList(writeCell, paymentList({Bank: [{layanan_fee: '2000'}]}))
    followPaymentList(writeCell, paymentList({Bank: []}))
    // 50000 - 5000 + 2000 = 47000. Had the fee stayed a text, the result would be "450002000".
    expect(totalToPay({subtotal: 50_000, discount: 5000, fee: readCell(aFeatureFee)})).toBe(47_000)
  })

  test("leaves nothing of an earlier checkout's method", () => {
    choosePayment(chosenMethod({transaction_code: 'OLD', payment_fee: 1000}, 'Bank'))

    const renewed = {transaction_code: 'NEW', payment_fee: 2500}
    // The "Saldo" method comes first in the list, yet the choice must fall on the one in
    // "Cicilan", together with its category.
    followPaymentList(writeCell, paymentList({Saldo: [{payment_method_id: 1}], Cicilan: [renewed]}))
    expect(readCell(aSelectedPayment)).toMatchObject(renewed)
    expect(readCell(aSelectedPayment)?.paymentCategory.payment_method_category_name).toBe('Cicilan')

    followPaymentList(writeCell, paymentList({Saldo: [{payment_method_id: 1}]}))
    expect(readCell(aSelectedPayment)).toBeNull()
  })
})
