import {useState} from 'react'

import {useDebounce} from '@/core/hooks/useDebounce'
import {useHasElapsed} from '@/core/hooks/useHasElapsed'

import {DoCheckStoreSlug} from '../storeProfileTasks'

const ARMED_AFTER_MS = 5000
const TYPING_PAUSE_MS = 500

export type SlugCheck = ReturnType<typeof useSlugCheck>

/** Asks whether a typed URL is free, once the typing pauses. Without an answer the verdict stays. */
export function useSlugCheck() {
  const check = DoCheckStoreSlug()
  const isArmed = useHasElapsed(ARMED_AFTER_MS)
  const debounce = useDebounce()
  const [isAvailable, setAvailable] = useState(true)
  if (check.data && check.data.status !== isAvailable) setAvailable(check.data.status)

  function onTyped(slug: string) {
    if (isArmed) debounce.schedule(() => void check.execute(slug), TYPING_PAUSE_MS)
  }

  return {isAvailable, isChecking: check.loading, onTyped}
}
