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

/** Shows the last results again in a member search below the closing screen. */
export function restoreMemberSearch(indexInStack: number) {
  // Here, no member search lies below the closing screen.
  if (indexInStack <= 1) resetCell(aSetSearchHistory)
  else writeCell(aSetSearchProfileTimeline, readCell(aSetSearchHistory))
}
