import {useLayoutEffect, useRef, type KeyboardEvent} from 'react'

/**
 * Makes the field grow and submits on Enter, since a browser's text area does neither by itself.
 * Shift + Enter still starts a new line.
 */
export function useGrowingField(value: string, onSubmit: () => void) {
  const ref = useRef<HTMLTextAreaElement>(null)

  useLayoutEffect(() => {
    const field = ref.current
    if (!field) return
    field.style.height = ''
    if (value) field.style.height = `${field.scrollHeight}px`
  }, [value])

  function onKeyPress(event: KeyboardEvent) {
    if (event.key !== 'Enter' || event.shiftKey || event.nativeEvent.isComposing) return
    event.preventDefault()
    onSubmit()
  }

  return {ref, rows: 1, onKeyPress}
}
