import {useImperativeHandle, useLayoutEffect, useRef, type Ref} from 'react'

type Field = HTMLInputElement | HTMLTextAreaElement

/** A browser puts the caret of a new text area in front of its text. */
export function useCaretAtEnd(ref?: Ref<Field | null>) {
  const field = useRef<Field>(null)
  useImperativeHandle<Field | null, Field | null>(ref, () => field.current, [])

  useLayoutEffect(() => {
    const area = field.current
    if (area?.localName !== 'textarea') return
    // Setting the text moves the caret. In Safari, `setSelectionRange` would also take the focus.
    const text = area.value
    area.value = ''
    area.value = text
  }, [])

  return field
}
