/*
 * Pairs the slug typed last with the server's answer and keeps the latest verdict.
 */
import {useState} from 'react'

import {useDebounce} from '@/core/hooks/useDebounce'

import {DoCheckStoreSlug} from '../storeProfileTasks'

const TYPING_PAUSE_MS = 500

export type SlugCheck = ReturnType<typeof useSlugCheck>

/** Asks the server whether a typed URL is free, once the typing pauses. */
export function useSlugCheck() {
  const check = DoCheckStoreSlug()
  const debounce = useDebounce()
  const [typedSlug, setTypedSlug] = useState<string>()
  const [isAvailable, setAvailable] = useState(true)

  // An answer for an earlier slug is ignored: if 'toko' is answered after 'toko1' was typed, the
  // verdict is undefined and `isAvailable` keeps its value.
  const verdict = check.data?.slug === typedSlug ? check.data?.isAvailable : undefined
  // Sets state during rendering, so the comparison with `isAvailable` is needed to stop an endless
  // loop.
  if (verdict !== undefined && verdict !== isAvailable) setAvailable(verdict)

  function onTyped(slug: string) {
    setTypedSlug(slug)
    debounce.schedule(() => void check.execute(slug), TYPING_PAUSE_MS)
  }

  return {isAvailable, isChecking: check.loading, onTyped}
}
