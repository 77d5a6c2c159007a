import {createContext, use, useState} from 'react'

import {derived} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'

import {afPostDraft} from './state/postDraft'
import type {PostDraft} from './state/rules'

type Composer = {
  /** The post that is being edited; "" for a new one. */
  postId: string
  /**
   * The member opened the composer with "Foto" or "Video". The keyboard stays closed, since it
   * would cover the buttons that add these.
   */
  isForMedia: boolean
  /** Closes this composer, even when another screen covers it. */
  close: () => void
}

export const ComposerContext = createContext<Composer>({
  postId: '',
  isForMedia: false,
  close: () => {},
})
export const useComposer = () => use(ComposerContext)

/**
 * What `rule` returns for this composer's draft. The component re-renders only when that changes.
 * The first `rule` is kept, so it can't depend on props.
 */
export function useDraft<Found>(rule: (draft: PostDraft) => Found): Found {
  const {postId} = useComposer()
  const [found] = useState(() => derived(get => rule(get(afPostDraft(postId)))))
  return useCellValue(found)
}
