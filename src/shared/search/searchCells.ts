import {cell, memberCell, readCell, resetCell, writeCell} from '@/core/state/cells'

import type {MemberSearchResult} from '../hub/search/memberSearchApi'

/** The text in the box of the product search. */
export const aSearchVal = cell('searchVal', '')
/** Names of the brands and stores opened from the product search, oldest first. */
export const aSearchHistory = memberCell<string[]>('searchHistory', [])

/** The people opened from the member search, newest first. */
export const aSearchHistoryTimelineUser = memberCell<MemberSearchResult[]>(
  'searchHistoryTimelineUser',
  [],
)
/** The last search in the member search. It stays when the field is emptied. */
export const aSetSearchHistory = memberCell('setSearchHistory', '')
/** The text that the member search shows results for. */
export const aSetSearchProfileTimeline = memberCell('setSearchProfileTimeline', '')

/** Call it when closing a screen, to restore the member search's text. */
export function restoreMemberSearch(indexInStack: number) {
  // With one screen left in the stack, the member search is over.
  if (indexInStack <= 1) resetCell(aSetSearchHistory)
  else writeCell(aSetSearchProfileTimeline, readCell(aSetSearchHistory))
}
