import {cell, memberCell, readCell, resetCell, writeCell} from '@/core/state/cells'

import type {MemberSearchResult} from '../hub/search/memberSearchApi'

// The header, the start-up and the search screens all reach these.

/** The text in the box of the product search. */
export const aSearchVal = cell('searchVal', '')
/** Past product searches, as stored under SEARCH_HISTORY. */
export const aSearchHistory = memberCell<string[]>('searchHistory', [])

/** Past member searches, newest first, as stored under SEARCH_HISTORY_TIMELINE. */
export const aSearchHistoryTimelineUser = memberCell<MemberSearchResult[]>(
  'searchHistoryTimelineUser',
  [],
)
/** The last text typed into the box of the member search. */
export const aSetSearchHistory = memberCell('setSearchHistory', '')
/** The term that the member search lists members for. */
export const aSetSearchProfileTimeline = memberCell('setSearchProfileTimeline', '')

/** A member search lower in the stack shows again what was typed there; near the root none is left. */
export function restoreMemberSearch(indexInStack: number) {
  if (indexInStack <= 1) resetCell(aSetSearchHistory)
  else writeCell(aSetSearchProfileTimeline, readCell(aSetSearchHistory))
}
