/*
 * Types into an amount field and checks the digits shown or the amounts reported. Some tests use a
 * parent that passes each reported amount back; the others use a mock, so the amount prop changes
 * only when the test changes it.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import {useState} from 'react'

import {AmountInput} from './AmountInput'

function Field({initial}: {initial: number}) {
  const [amount, setAmount] = useState<number | null>(initial)
  return <AmountInput aria-label="Jumlah" amount={amount} onChange={setAmount} />
}

const field = () => screen.getByLabelText('Jumlah')

/** Types a text in which "|" is the caret. */
async function type(text: string) {
  const selection = {start: text.indexOf('|'), end: text.indexOf('|')}
  // The caret goes first, because zeros in front of it are cleaned differently from those behind
  // it.
  await fireEvent(field(), 'change', {nativeEvent: {selection}})
  await fireEvent.changeText(field(), text.replace('|', ''))
}

test('the zeros stay while the first digit is replaced, and go when the field is left', async () => {
  await render(<Field initial={105_000} />)
  await type('|05.000')
  expect(field()).toHaveProp('value', '05.000')
  await type('2|05.000')
  expect(field()).toHaveProp('value', '205.000')
  await type('|05.000')
  await fireEvent(field(), 'blur')
  // Leaving forgets the typed "05000", so the amount 5000 is shown instead.
  expect(field()).toHaveProp('value', '5.000')
})

test('a parent may show its placeholder for 0 without losing typed zeros', async () => {
  const onChange = jest.fn()
  const {rerender} = await render(
    <AmountInput aria-label="Jumlah" amount={100} onChange={onChange} />,
  )
  await type('|00')
  await rerender(<AmountInput aria-label="Jumlah" amount={null} onChange={onChange} />)
  // Null and "00" both convert to 0, so the typed text still matches the amount.
  expect(field()).toHaveProp('value', '00')
})

test('an amount that is too long changes nothing', async () => {
  const onChange = jest.fn()
  await render(<AmountInput aria-label="Jumlah" amount={5} maxLength={6} onChange={onChange} />)
  await type('Rp1.000.000|')
  expect(onChange).not.toHaveBeenCalled()
  // The decimals don't count, which leaves six digits, just within the limit.
  await type('Rp480.000,00|')
  expect(onChange).toHaveBeenCalledWith(480_000)
})

test.each(['5|0', '05|'])('a digit takes the place of a standing 0: %s', async text => {
  await render(<Field initial={0} />)
  expect(field()).toHaveProp('value', '0')
  await type(text)
  expect(field()).toHaveProp('value', '5')
})
