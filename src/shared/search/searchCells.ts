import {cell, memberCell, readCell, resetCell, writeCell} from '@/core/state/cells'

import type {MemberSearchResult} from '../hub/search/memberSearchApi'

/** The text in the box of the product search. */
export const aSearchVal = cell('searchVal', '')
/**
 * Names of the brands and stores opened from the product search, oldest first. Stored under
 * SEARCH_HISTORY.
 */
export const aSearchHistory = memberCell<string[]>('searchHistory', [])

/** The people opened from the member search, newest first. Stored under SEARCH_HISTORY_TIMELINE. */
export const aSearchHistoryTimelineUser = memberCell<MemberSearchResult[]>(
  'searchHistoryTimelineUser',
  [],
)
/** The last search in the member search. It stays when the field is emptied. */
export const aSetSearchHistory = memberCell('setSearchHistory', '')
/** The current search in the member search. Empty while the field is empty. */
export const aSetSearchProfileTimeline = memberCell('setSearchProfileTimeline', '')

/**
 * Call it before a screen closes: the one below may be the member search, which then shows its last
 * results again.
 */
export function restoreMemberSearch(indexInStack: number) {
  // No member search can lie below a stack's first two screens, so the last search is forgotten.
  if (indexInStack <= 1) resetCell(aSetSearchHistory)
  else writeCell(aSetSearchProfileTimeline, readCell(aSetSearchHistory))
}
