import {useState} from 'react'

import {cleanText, withPlainSigns} from '@/core/format/text'
import {FormField, type FormFieldProps} from '@/ui/form/FormField'

type Props = Omit<FormFieldProps, 'value' | 'onChangeText'> & {
  onChangeText: (cleaned: string) => void
}

/**
 * Only `onChangeText` gets the cleaned text: in the field, cleaning would remove the blank before a
 * second word.
 */
export function CleanTextField({defaultValue = '', onChangeText, ...props}: Props) {
  const [typed, setTyped] = useState<string>()

  function change(text: string) {
    setTyped(text)
    onChangeText(cleanText(text))
  }

  return (
    <FormField
      // A "…" becomes three dots in the field too, so that `maxLength` counts what is saved.
      clean={withPlainSigns}
      {...props}
      value={typed ?? defaultValue}
      onChangeText={change}
    />
  )
}
