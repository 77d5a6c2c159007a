/*
 * Renders the list of payment methods with and without an amount due, and compares the texts shown
 * and the methods that can be chosen. The balance comes from a shared cell, which has to be filled
 * before rendering.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'

import {aDashboardData} from '@/core/member/cells'
import {dashboardShape} from '@/core/member/types'
import {writeCell} from '@/core/state/cells'
import {paymentList} from '@/testing/paymentList'

import {PaymentCategorys} from './PaymentCategorys'

/**
 * Covers an empty group, a free method and a disrupted one with a fee and cashback.
 */
const list = paymentList({
  Kosong: [],
  Saldo: [{payment_method_name: 'DO ZEVI', payment_fee_text: '0', payment_method_status: 'AKTIF'}],
  Pulsa: [
    {
      payment_method_name: 'Sinyal',
      payment_method_status: 'Gangguan',
      payment_fee: '2500',
      payment_fee_text: '2.500',
      cashback: 1500,
    },
  ],
})
const ADVICE = [
  'Gratis',
  '+ Rp 2.500',
  'Saldo tidak cukup',
  'Potensi cashback 1.500 Di Vevir',
  'Metode Pembayaran tidak didukung',
]

// Without an amount, fees are plain and even the disrupted method can be chosen. With 5000 due,
// the advice appears and pressing that method does nothing.
test.each([
  ['the cart', undefined, ['+ 0', '+ 2.500'], ['Saldo', 'Pulsa']],
  ['buying at once', 5000, ADVICE, ['Saldo']],
])('the list for %s', async (_, amountDue, texts, groupsChosenFrom) => {
  const chosenFrom: string[] = []
  // One less than the 5000 due, so the balance falls just short.
  writeCell(aDashboardData, dashboardShape.read({saldo: 4999}) ?? null)
  await render(
    <PaymentCategorys
      paymentCategorys={list}
      amountDue={amountDue}
      onChoose={method => chosenFrom.push(method.paymentCategory.payment_method_category_name)}
    />,
  )
  // The filter keeps this order, so the expected texts must follow it. "Kosong" is in neither
  // expectation: an empty group stays hidden.
  const possible = ['Kosong', '+ 0', '+ 2.500', ...ADVICE]
  expect(possible.filter(text => screen.queryByText(text))).toEqual(texts)

  await fireEvent.press(screen.getByText('(Saldo : Rp.)'))
  await fireEvent.press(screen.getByText('Sinyal'))
  expect(chosenFrom).toEqual(groupsChosenFrom)
})
