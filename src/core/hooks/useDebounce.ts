import {useEffect, useState} from 'react'

export function createDebounce() {
  let timer: ReturnType<typeof setTimeout> | undefined
  const cancel = () => clearTimeout(timer)

  function schedule(work: () => void, delayMs: number) {
    cancel()
    timer = setTimeout(work, delayMs)
  }

  return {schedule, cancel}
}

/**
 * Returns a timer for one piece of work. New work replaces what was waiting, and unmounting cancels
 * it.
 */
export function useDebounce() {
  const [debounce] = useState(createDebounce)
  useEffect(() => debounce.cancel, [debounce])
  return debounce
}

/** The last value that stayed the same for `delayMs`. Undefined until there is one. */
export function useDebouncedValue<Value extends string | undefined>(value: Value, delayMs: number) {
  const [settled, setSettled] = useState<Value>()
  useEffect(() => {
    const timer = setTimeout(() => setSettled(value), delayMs)
    return () => clearTimeout(timer)
  }, [value, delayMs])
  return settled
}
