import {useState} from 'react'

import {useDebounce} from '@/core/hooks/useDebounce'
import {TextInput} from '@/ui/input/TextInput'

const AFTER_TYPING_MS = 1000
/**
 * An emptied field waits longer before it searches, since the seller is often about to type
 * something else.
 */
const AFTER_EMPTYING_MS = 2000

/** Keeps the typed text in its own state, so that a key press doesn't redraw the product cards. */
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
