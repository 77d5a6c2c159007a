import {thousandSeparator} from '@/core/format/money'
import {TextInput} from '@/ui/input/TextInput'

import {digitsIn} from '../../amounts'
import {LabeledField, underlined} from './LabeledField'

type Props = {
  title: string
  placeholder: string
  /** Digits only. */
  value: string
  problem?: string
  disabled?: boolean
  loading?: boolean
  onChange: (digits: string) => void
}

export function LabeledNumberInput(props: Props) {
  const {title, placeholder, value, disabled, loading, onChange} = props
  const problem = loading ? undefined : props.problem

  return (
    <LabeledField title={title} loading={loading} problem={problem}>
      <TextInput
        aria-label={title}
        keyboardType="number-pad"
        placeholder={loading ? undefined : placeholder}
        value={loading || value === '' ? '' : thousandSeparator(Number(value))}
        disabled={disabled}
        inputStyle={underlined(problem)}
        onChangeText={text => onChange(digitsIn(text))}
      />
    </LabeledField>
  )
}
