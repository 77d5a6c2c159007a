/*
 * Types into the code's single input and reads the digits that its boxes draw. A small parent
 * keeps the code, so each change returns as the new value.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import {useState} from 'react'

import {CodeCells} from './CodeCells'

jest.useFakeTimers()

function Code({secure}: {secure?: boolean}) {
  const [code, setCode] = useState('')
  return <CodeCells value={code} onChangeText={setCode} secure={secure} />
}

const input = () => screen.getByLabelText('Kode')
const drawnDigits = () => screen.queryAllByText(/\d/).map(cell => cell.props.children)

test('a pasted text gives its first six digits, and a tap on a cell clears from there', async () => {
  await render(<Code />)

  await fireEvent.changeText(input(), 'Kode: 123 456 7')
  expect(drawnDigits().join('')).toBe('123456')

  // The 3 stands at index 2, so the code is cut to its first two digits.
  await fireEvent.press(screen.getByText('3'))
  expect(input()).toHaveDisplayValue('12')
})

test('the digits of a secret code are never drawn', async () => {
  await render(<Code secure />)
  await fireEvent.changeText(input(), '123')

  expect(input()).toHaveDisplayValue('123')
  expect(drawnDigits()).toEqual([])
})
