import {cell, memberCell, readCell, resetCell, writeCell} from '@/core/state/cells'

import type {MemberSearchResult} from '../hub/search/memberSearchApi'

/** The text in the box of the product search. */
export const aSearchVal = cell('searchVal', '')
/**
 * The names of the brands and stores that the member opened from the product search, oldest first.
 * Also saved on the phone, under SEARCH_HISTORY.
 */
export const aSearchHistory = memberCell<string[]>('searchHistory', [])

/**
 * The people whom the member opened from the member search, newest first. Also saved on the phone,
 * under SEARCH_HISTORY_TIMELINE.
 */
export const aSearchHistoryTimelineUser = memberCell<MemberSearchResult[]>(
  'searchHistoryTimelineUser',
  [],
)
/** The last search in the member search. It stays when the field is emptied. */
export const aSetSearchHistory = memberCell('setSearchHistory', '')
/** The current search in the member search. Empty while the field is empty. */
export const aSetSearchProfileTimeline = memberCell('setSearchProfileTimeline', '')

/**
 * Call it before a screen closes, with the screen's index in the stack. If the member search lies
 * below that screen, its last results show while the screen closes. At index 1 or 0, no search can
 * lie below.
 */
export function restoreMemberSearch(indexInStack: number) {
  if (indexInStack <= 1) resetCell(aSetSearchHistory)
  else writeCell(aSetSearchProfileTimeline, readCell(aSetSearchHistory))
}
