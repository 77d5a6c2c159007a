import {useState} from 'react'

import {useDebounce} from '@/core/hooks/useDebounce'
import {TextInput} from '@/ui/input/TextInput'

const AFTER_TYPING_MS = 1000
/** Who empties the box is often about to type something else. */
const AFTER_EMPTYING_MS = 2000

/** Holds the typed text itself, so that a key press draws no card again. */
export function MyProductSearch({onSearch}: {onSearch: (text: string) => void}) {
  const [text, setText] = useState('')
  const searching = useDebounce()

  function change(typed: string) {
    setText(typed)
    searching.schedule(() => onSearch(typed), typed ? AFTER_TYPING_MS : AFTER_EMPTYING_MS)
  }

  return (
    <TextInput
      label="Pencarian"
      placeholder="Masukkan kata kunci"
      returnKeyType="search"
      value={text}
      onChangeText={change}
      onSubmitEditing={() => onSearch(text)}
    />
  )
}
