import {useState} from 'react'

import {cleanText} from '@/core/format/text'
import {FormField, type FormFieldProps} from '@/ui/form/FormField'

type Props = Omit<FormFieldProps, 'value' | 'onChangeText'> & {
  /** What becomes of the typed text in the field itself. */
  tidy?: (typed: string) => string
  onChangeText: (cleaned: string) => void
}

const asTyped = (text: string) => text

/**
 * Shows what was typed and reports it cleaned. Cleaning trims, so showing its result would swallow
 * the blank between two words. It follows `defaultValue` until the first keystroke.
 */
export function CleanTextField({defaultValue = '', tidy = asTyped, onChangeText, ...props}: Props) {
  const [typed, setTyped] = useState<string>()

  function change(text: string) {
    setTyped(tidy(text))
    onChangeText(tidy(cleanText(text)))
  }

  return <FormField {...props} value={typed ?? defaultValue} onChangeText={change} />
}
