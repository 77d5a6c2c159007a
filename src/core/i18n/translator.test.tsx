/*
 * Switches the language while a component is mounted, to show that its text and the plain
 * `translator` both follow. The locale belongs to the whole module, so the test ends in
 * Indonesian, as it began.
 */
import {act, render, screen} from '@testing-library/react-native'
import {Text} from 'react-native'

import {ListStatus} from '@/shared/order/orderStatuses'

import {setLocale, translator, useTranslator} from './translator'

function DoneStatus() {
  const translate = useTranslator()
  return <Text>{ListStatus(translate)[4]?.label}</Text>
}

test('texts start in Indonesian and follow the language, also those already on screen', async () => {
  await render(<DoneStatus />)
  expect(screen.getByText('Selesai')).toBeTruthy()
  expect(translator('button.pay')).toBe('Bayar')

  // The case of the code doesn't matter; `act` lets the component draw again before the check.
  await act(() => setLocale('EN'))
  expect(screen.getByText('Success')).toBeTruthy()
  expect(translator('button.pay')).toBe('Pay')

  await act(() => setLocale('ID'))
  expect(screen.getByText('Selesai')).toBeTruthy()
})
