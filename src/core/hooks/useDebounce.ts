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

/** One timer: new work takes the place of what was waiting, and unmounting cancels it. */
export function useDebounce() {
  const [debounce] = useState(createDebounce)
  useEffect(() => debounce.cancel, [debounce])
  return debounce
}
