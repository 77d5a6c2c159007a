/*
 * Checks how an order's actions, voucher codes, note and time block come out for different orders.
 * The table tests give one set of facts per row: the two plain functions are called directly,
 * while the components are rendered and judged by what the screen shows. Presses are checked by
 * their effect, through a list the test fills itself or the clipboard of the phone double.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'

import {phone} from '@/testing/doubles/phone'
import {images} from '@/ui/theme/images'

import {buttonRows, type OrderFacts} from './buttonRows'
import {DetailTransactionButton} from './DetailTransactionButton'
import {DetailTransactionNotes} from './DetailTransactionNotes'
import {DetailTransactionSubTotal} from './DetailTransactionSubTotal'
import {deliveredCodesOf} from './page/rules'

// In the expected text, " / " separates rows and ", " separates buttons within a row. Two actions
// of a Kilat order thus take two rows at status 4 but share one row at status 3. An empty text
// means that no button is laid out for that count and status.
test.each<[number, OrderFacts, string]>([
  [1, {status: '5'}, 'label GreenPrimary'],
  [1, {status: '4', isSeller: true, hasVoucher: true}, 'label darkGreyBorder'],
  [1, {status: '3', hasVoucher: true}, 'both GreenPrimary'],
  [2, {status: '4', isKilat: true}, 'label GreenPrimary / label GreenBorderPrimay'],
  [2, {status: '3', isKilat: true}, 'icon RedBorder, both darkGreyBorder'],
  [2, {status: '3', hasVoucher: true}, 'icon darkGreyBorder, label darkGreyBorder'],
  [2, {status: '4', hasVoucher: true}, 'label darkGreyBorder, label GreenPrimary'],
  [
    3,
    {status: '4', hasVoucher: true},
    'label GreenPrimary / label darkGreyBorder, label GreenBorderPrimay',
  ],
  [3, {status: '3'}, 'icon RedBorder, icon darkGreyBorder, label GreenPrimary'],
  [
    4,
    {status: '3', hasVoucher: true, isSeller: true},
    'both GreenPrimary / icon RedBorder, icon darkGreyBorder, label darkGreyBorder',
  ],
  [4, {status: '4'}, ''],
  [5, {status: '3'}, ''],
])('%i actions of %j are laid out as "%s"', (count, order, layout) => {
  // Turns a look such as {shows: 'icon', preset: 'button40RedBorder'} into "icon RedBorder", which
  // keeps the table short.
  const rows = buttonRows(count, order).map(row =>
    row.map(look => `${look.shows} ${look.preset.replace('button40', '')}`).join(', '),
  )
  expect(rows.join(' / ')).toBe(layout)
})

test('each button, with a label or without, runs its own action', async () => {
  const pressed: string[] = []
  const labels = ['A', 'B', 'C', 'D']
  const actions = labels.map(label => ({
    label,
    icon: images.iconClock,
    // Each action records its own label, so a swapped, skipped or doubled handler changes the
    // list.
    onPress: () => pressed.push(label),
  }))
  await render(<DetailTransactionButton status="3" buttonFunction={actions} />)

  for (const button of screen.getAllByRole('button')) await fireEvent.press(button)
  expect(pressed).toEqual(labels)
  // The second button has just been pressed, yet its label isn't on the screen, which proves that
  // a button without a label was among those tested.
  expect(screen.queryByText('B')).toBeNull()
})

// An empty list and a cancelled item (status 5) both give undefined, not an empty list.
test.each([
  ['3', [], undefined],
  ['3', ['A', 'B'], ['A', 'B']],
  ['5', ['A'], undefined],
])('an item of status %s with the codes %j offers %j', (status_code, codes, offered) => {
  const transaction_voucher = codes.map(code => ({transaction_voucher_value: code}))
  expect(deliveredCodesOf({status_code, transaction_voucher})).toEqual(offered)
})

// The spaces at both ends would be lost if the note were trimmed on its way to the clipboard.
test('a note is copied as it is', async () => {
  await render(<DetailTransactionNotes note=" ID 812 " />)
  await fireEvent.press(screen.getByText('Salin Catatan'))
  expect(phone.clipboard).toBe(' ID 812 ')
})

// The heading depends on the status, and at status 2 also on the Kilat and voucher flags. Without
// an estimate, or at status 4, there is no block.
test.each([
  [{status: '2', estimated: 'besok'}, 'Batal Otomatis'],
  [{status: '3', estimated: 'besok', isKilat: true}, 'Selesai Otomatis'],
  [{status: '2', estimated: 'besok', isKilat: true, isVoucherStatus: '1'}, 'Waktu Proses'],
  [{status: '3'}, undefined],
  [{status: '4', estimated: 'besok'}, undefined],
])('the time block of %j is %s', async (order, heading) => {
  await render(<DetailTransactionSubTotal priceText="1" qty={1} subTotalText="1" {...order} />)
  // With no match `queryByText` returns null, which `?.` turns into the undefined of the table.
  // Two matching headings would make it throw.
  expect(screen.queryByText(/Otomatis|Waktu/)?.props.children).toBe(heading)
})
