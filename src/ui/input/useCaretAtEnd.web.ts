import {useImperativeHandle, useLayoutEffect, useRef, type Ref} from 'react'

type Field = HTMLInputElement | HTMLTextAreaElement

/** A browser may put the caret of a new field in front of its text. */
export function useCaretAtEnd(ref?: Ref<Field | null>) {
  const field = useRef<Field>(null)
  useImperativeHandle<Field | null, Field | null>(ref, () => field.current, [])

  useLayoutEffect(() => {
    if (!field.current?.value) return
    // Setting the text moves the caret. In Safari, `setSelectionRange` would also take the focus.
    const text = field.current.value
    field.current.value = ''
    field.current.value = text
  }, [])

  return field
}
