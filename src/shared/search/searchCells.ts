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
/** The current search in the member search. */
export const aSetSearchProfileTimeline = memberCell('setSearchProfileTimeline', '')

/**
 * Call it before a screen closes. While it slides away, a search for members below it shows its
 * last results.
 */
export function restoreMemberSearch(indexInStack: number) {
  // The search for members is never a stack's first screen, so it can't lie below the second.
  if (indexInStack <= 1) resetCell(aSetSearchHistory)
  else writeCell(aSetSearchProfileTimeline, readCell(aSetSearchHistory))
}
