import {amountDigits, thousandSeparator} from '@/core/format/money'

import {TextInput, type TextInputProps} from './TextInput'

/** `Number` rounds longer numbers. */
const MOST_DIGITS = 15

type Props = Omit<TextInputProps, 'clean' | 'value' | 'onChangeText'> & {
  /** Null shows the placeholder. */
  amount: number | null
  /** The longest number that can be typed, without dots. */
  maxLength?: number
  onChange: (digits: string) => void
}

/** A field for a whole number, such as rupiah or pieces. It groups the digits: "1.500.000". */
export function AmountInput({amount, onChange, ...props}: Props) {
  return (
    <TextInput
      keyboardType="number-pad"
      maxLength={MOST_DIGITS}
      // A digit typed in front of a standing 0 would make ten of one.
      selectTextOnFocus={amount === 0}
      {...props}
      clean={amountDigits}
      value={thousandSeparator(amount)}
      onChangeText={onChange}
    />
  )
}
