/*
 * Runs the picker through months, years and limits, and checks which day "Pilih" hands over. Each
 * row gives the props, the presses in order and the expected day.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'

import {DatePicker} from './DatePicker'

const BIRTHDAY = {date: '1998-04-12', maximumDate: '2012-03-20', asksForMonth: true}
const IN_SPRING = {minimumDate: '2025-01-30', maximumDate: '2025-03-20'}

// A shortened or limited day doesn't replace the picked one: the 12th returns in February 2012
// after the limit of 20 March, and the 31st returns after a visit to February.
test.each([
  [BIRTHDAY, ['April 1998, pilih tahun', '1999', 'April'], '1999-04-12'],
  [BIRTHDAY, ['April 1998, pilih tahun', '2012', 'Februari'], '2012-02-12'],
  [{...IN_SPRING, date: '2025-01-31'}, ['Bulan berikutnya'], '2025-02-28'],
  [{...IN_SPRING, date: '2025-01-31'}, ['Bulan berikutnya', 'Bulan sebelumnya'], '2025-01-31'],
  [{...IN_SPRING, date: '2025-02-25'}, ['Bulan berikutnya'], '2025-03-20'],
  [{...IN_SPRING, date: '2025-01-02'}, [], '2025-01-30'],
])('%j with %j gives %s, and takes no day before "Pilih"', async (calendar, presses, chosen) => {
  const onPick = jest.fn()
  const onChoose = jest.fn()
  const events = {onPick, onChoose, onDismiss: jest.fn()}
  await render(<DatePicker {...calendar} {...events} />)
  for (const name of presses) {
    // The arrows and the title are found by label, years and months by their text.
    await fireEvent.press(screen.queryByLabelText(name) ?? screen.getByText(name))
  }
  expect(screen.getByRole('radio', {checked: true})).toBeEnabled()
  await fireEvent.press(screen.getByText('Pilih'))

  expect(onChoose).toHaveBeenCalledWith(chosen)
  expect(onPick).not.toHaveBeenCalled()
})
