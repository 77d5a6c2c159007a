import {useState} from 'react'

import {amountDigits, thousandSeparator} from '@/core/format/money'

import {TextInput, type TextInputProps} from './TextInput'

/** `Number` rounds longer numbers. */
const MOST_DIGITS = 15

type Props = Omit<TextInputProps, 'clean' | 'value' | 'onChangeText' | 'onLeave'> & {
  /** Null shows the placeholder. */
  amount: number | null
  /** The most digits that the amount may have. Typing or pasting more changes nothing. */
  maxLength?: number
  /** Null when the field was emptied. */
  onChange: (amount: number | null) => void
}

/** A field for a whole number, such as rupiah or pieces. It groups the digits: "1.500.000". */
export function AmountInput({amount, maxLength = MOST_DIGITS, onChange, ...props}: Props) {
  // Keeps the zeros while the member replaces the 1 of "100.000".
  const [typed, setTyped] = useState('')
  const isTyped = typed !== '' && Number(typed) === Number(amount)
  const shown = isTyped ? typed : String(amount ?? '')

  function clean(text: string, side: 'before' | 'behind') {
    if (side === 'before') return amountDigits(text).replace(/^0+(?=\d)/, '')
    // A 0 that the member has not typed gives way, on whichever side of it they type.
    return isTyped || amount !== 0 ? amountDigits(text) : ''
  }

  function type(digits: string) {
    // Cutting "1.000.000" would make it another amount.
    if (digits.length > Math.max(maxLength, shown.length)) return
    setTyped(digits)
    onChange(digits === '' ? null : Number(digits))
  }

  return (
    <TextInput
      keyboardType="number-pad"
      {...props}
      clean={clean}
      value={thousandSeparator(shown)}
      onChangeText={type}
      onLeave={() => setTyped('')}
    />
  )
}
