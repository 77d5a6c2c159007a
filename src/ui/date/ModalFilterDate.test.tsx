/*
 * Drives the filter sheet as a member would, through its fields, the picker and its buttons, and
 * checks what `onApply` receives. Each test starts with the sheet open and 1 March 2025 as the
 * first date.
 */
import {act, fireEvent, render, screen, within} from '@testing-library/react-native'
import {useState} from 'react'

import {setLocale} from '@/core/i18n/translator'

import {Button} from '../buttons/Button'
import {ModalFilterDate} from './ModalFilterDate'

// The picker takes today as its latest day, so the fixed clock decides which month opens and which
// days are disabled.
jest.useFakeTimers({now: new Date('2025-03-20T10:00:00+07:00')})

const onApply = jest.fn()

/**
 * Keeps the sheet mounted while it is closed, which is what lets its dates outlast a closing.
 */
function Orders() {
  const [isOpen, setOpen] = useState(true)
  return (
    <>
      <Button text="Filter" onPress={() => setOpen(true)} />
      <ModalFilterDate modalVisible={isOpen} setModalVisible={setOpen} onApply={onApply} />
    </>
  )
}

/**
 * Fields are looked up by pattern, because their accessible name also holds the date, as in
 * "Tanggal Mulai: 01-03-2025".
 */
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', {name}))

async function pick(field: RegExp, day: string) {
  await press(field)
  await fireEvent.press(screen.getByRole('radio', {name: day}))
  await press('Pilih')
}

beforeEach(async () => {
  onApply.mockClear()
  await render(<Orders />)
  await pick(/Tanggal Mulai/, '1 Maret 2025')
})

test('closing keeps the dates and sends nothing; applying sends both', async () => {
  await pick(/Tanggal Selesai/, '15 Maret 2025')
  await press('Tutup')
  expect(onApply).not.toHaveBeenCalled()

  await press('Filter')
  await press('Terapkan')
  expect(onApply.mock.calls).toEqual([['01-03-2025', '15-03-2025']])
  expect(screen.queryByText('Terapkan')).toBeNull()
})

test('with a date missing the sheet stays and says so', async () => {
  await press(/Tanggal Selesai/)
  expect(screen.getByRole('radio', {name: '21 Maret 2025'})).toBeDisabled()
  // The sheet and the picker both have a "Tutup" at this point, so the search is narrowed to the
  // picker.
  await fireEvent.press(within(screen.getByLabelText('Pilih Tanggal')).getByLabelText('Tutup'))
  await press('Terapkan')

  expect(screen.getByText('Silakan lengkapi kedua tanggal')).toBeOnTheScreen()
  expect(screen.getByText('01-03-2025')).toBeOnTheScreen()
  expect(onApply).not.toHaveBeenCalled()
})

test('Reset sends no dates and empties the fields', async () => {
  await press('Reset')
  expect(onApply.mock.calls).toEqual([[null, null]])

  await press('Filter')
  expect(screen.getAllByText('Pilih tanggal')).toHaveLength(2)
})

test('its calendar is Indonesian like the sheet, whatever the language of the app', async () => {
  await act(() => setLocale('EN'))
  // The lookup is the check: in an English calendar no day would be named "2 Maret 2025", and
  // `pick` would throw.
  await pick(/Tanggal Selesai/, '2 Maret 2025')
  await act(() => setLocale('ID'))
})
