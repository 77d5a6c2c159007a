import {createContext, use, useState} from 'react'

import {derived} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'

import {readDraft} from './state/postDraft'
import type {Draft} from './state/rules'

/** The post that this composer edits; "" for a new one. */
export const EditedPost = createContext('')
export const useEditedPost = () => use(EditedPost)

/** What a rule finds in this composer's draft. Only a change of that redraws. */
export function useDraft<Found>(rule: (draft: Draft) => Found): Found {
  const postId = useEditedPost()
  const [found] = useState(() => derived(get => rule(readDraft(get, postId))))
  return useCellValue(found)
}
