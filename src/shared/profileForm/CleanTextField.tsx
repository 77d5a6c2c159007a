import {useState} from 'react'

import {cleanText} from '@/core/format/text'
import {FormField, type FormFieldProps} from '@/ui/form/FormField'

type Props = Omit<FormFieldProps, 'value' | 'onChangeText'> & {
  /** Changes the text at every keystroke, both in the field and for `onChangeText`. */
  tidy?: (typed: string) => string
  onChangeText: (cleaned: string) => void
}

const asTyped = (text: string) => text

/**
 * Reports the cleaned text, but shows what was typed. Cleaning removes a blank at the end, so in a
 * cleaned field nobody could begin a second word.
 */
export function CleanTextField({defaultValue = '', tidy = asTyped, onChangeText, ...props}: Props) {
  const [typed, setTyped] = useState<string>()

  function change(text: string) {
    setTyped(tidy(text))
    onChangeText(tidy(cleanText(text)))
  }

  return <FormField {...props} value={typed ?? defaultValue} onChangeText={change} />
}
