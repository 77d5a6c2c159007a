import {useLayoutEffect, useRef, type KeyboardEvent} from 'react'

/** A browser's text area neither grows nor submits on Enter by itself. */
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
