/*
 * Adapts an input that works with a number or null to a form that keeps amounts as strings of
 * digits, where '' stands for null.
 */
import {AmountInput} from '@/ui/input/AmountInput'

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
  // While the value loads, the problem, the placeholder and the amount are all held back, so an
  // unknown value is not judged.
  const problem = loading ? undefined : props.problem

  return (
    <LabeledField title={title} loading={loading} problem={problem}>
      <AmountInput
        aria-label={title}
        placeholder={loading ? undefined : placeholder}
        amount={loading || value === '' ? null : Number(value)}
        disabled={disabled}
        inputStyle={underlined(problem)}
        onChange={amount => onChange(amount === null ? '' : String(amount))}
      />
    </LabeledField>
  )
}
