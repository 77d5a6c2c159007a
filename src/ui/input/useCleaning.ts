import {useEffect, useRef, useState} from 'react'
import type {TextInputChangeEvent} from 'react-native'

import {caretOf} from '../browserManners'

/** Cleans the text before the caret, or the text behind it. */
export type Clean = (text: string, side: 'before' | 'behind') => string

type Options = {
  clean?: Clean
  value?: string
  maxLength?: number
  onChangeText: (text: string) => void
}

/**
 * Cleans what is typed or pasted, and only then cuts it to `maxLength`. The caret stays behind the
 * typed letter, although the field then shows another text than the typed one.
 */
export function useCleaning({clean, value = '', maxLength = Infinity, onChangeText}: Options) {
  const caret = useRef<number>(undefined)
  const [typed, setTyped] = useState<{text: string; behindCaret: string}>()
  useEffect(() => {
    // eslint-disable-next-line react-hooks/set-state-in-effect -- kept longer, it would hold the caret
    if (typed) setTyped(undefined)
  }, [typed])

  if (!clean) return undefined

  const changeText = (text: string) => {
    const place = caret.current ?? text.length
    const behindCaret = clean(text.slice(place), 'behind')
    // A longer text that was there before must not be cut.
    const longest = Math.max(maxLength, clean(value, 'behind').length)
    const beforeCaret = clean(text.slice(0, place), 'before')
    setTyped({text, behindCaret})
    onChangeText(beforeCaret.slice(0, Math.max(0, longest - behindCaret.length)) + behindCaret)
  }

  /** The first place behind which the same letters stand as before: in "1.500", before the dot. */
  const placeBefore = (behindCaret: string) => {
    let place = value.length
    while (place > 0 && clean(value.slice(place - 1), 'behind').length <= behindCaret.length)
      place--
    return {start: place, end: place}
  }

  return {
    maxLength: undefined,
    selection: typed && typed.text !== value ? placeBefore(typed.behindCaret) : undefined,
    onChange: (event: TextInputChangeEvent) => void (caret.current = caretOf(event)),
    onChangeText: changeText,
  }
}
