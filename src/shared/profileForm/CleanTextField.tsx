import {useState} from 'react'

import {cleanText} from '@/core/format/text'
import {FormField, type FormFieldProps} from '@/ui/form/FormField'

type Props = Omit<FormFieldProps, 'value' | 'onChangeText'> & {
  /** Applied to the typed text before the field shows it. */
  tidy?: (typed: string) => string
  onChangeText: (cleaned: string) => void
}

const asTyped = (text: string) => text

/**
 * Only `onChangeText` gets the cleaned text: in the field, cleaning would remove the blank before a
 * second word.
 */
export function CleanTextField({defaultValue = '', tidy = asTyped, onChangeText, ...props}: Props) {
  const [typed, setTyped] = useState<string>()

  function change(text: string) {
    setTyped(tidy(text))
    onChangeText(tidy(cleanText(text)))
  }

  return <FormField {...props} value={typed ?? defaultValue} onChangeText={change} />
}
