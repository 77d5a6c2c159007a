import {createContext, use, useState} from 'react'

import {derived} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'

import {afPostDraft} from './state/postDraft'
import type {PostDraft} from './state/rules'

type Composer = {
  /** The post that is being edited; "" for a new one. */
  postId: string
  /** The member came for a photo or a video, whose buttons a keyboard would cover. */
  isForMedia: boolean
  /** Closes this very composer, whichever screen is in front. */
  close: () => void
}

export const ComposerContext = createContext<Composer>({
  postId: '',
  isForMedia: false,
  close: () => {},
})
export const useComposer = () => use(ComposerContext)

/** What a rule finds in this composer's draft. Only a change of that redraws. */
export function useDraft<Found>(rule: (draft: PostDraft) => Found): Found {
  const {postId} = useComposer()
  const [found] = useState(() => derived(get => rule(get(afPostDraft(postId)))))
  return useCellValue(found)
}
