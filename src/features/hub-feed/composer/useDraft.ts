import {createContext, use, useState} from 'react'

import {derived} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'

import {afPostDraft} from './state/postDraft'
import type {PostDraft} from './state/rules'

type Composer = {
  /** The post that is being edited; "" for a new one. */
  postId: string
  /** The member came to add a photo or a video, so the keyboard doesn't open. */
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
 * What `rule` returns for this composer's draft. Only the first `rule` is ever used, so it must not
 * depend on props.
 */
export function useDraft<Found>(rule: (draft: PostDraft) => Found): Found {
  const {postId} = useComposer()
  const [found] = useState(() => derived(get => rule(get(afPostDraft(postId)))))
  return useCellValue(found)
}
