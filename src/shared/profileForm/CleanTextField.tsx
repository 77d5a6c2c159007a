import {useState} from 'react'

import {cleanText} from '@/core/format/text'
import {FormField, type FormFieldProps} from '@/ui/form/FormField'

type Props = Omit<FormFieldProps, 'value' | 'onChangeText'> & {
  onChangeText: (cleaned: string) => void
}

/**
 * Shows what was typed and reports it cleaned. Cleaning trims, so showing its result would swallow
 * the blank between two words. `defaultValue` is read once.
 */
export function CleanTextField({defaultValue = '', onChangeText, ...props}: Props) {
  const [typed, setTyped] = useState(defaultValue)

  function change(text: string) {
    setTyped(text)
    onChangeText(cleanText(text))
  }

  return <FormField {...props} value={typed} onChangeText={change} />
}
