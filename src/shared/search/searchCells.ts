import {cell, memberCell, readCell, resetCell, writeCell} from '@/core/state/cells'

import type {MemberSearchResult} from '../hub/search/memberSearchApi'

// These cells are shared because the header, the app's start and the search screens all use them.

/** The text in the box of the product search. */
export const aSearchVal = cell('searchVal', '')
/**
 * The names of the brands and stores that the member opened from the product search, oldest first.
 * They are also saved on the phone, under SEARCH_HISTORY.
 */
export const aSearchHistory = memberCell<string[]>('searchHistory', [])

/**
 * The people whom the member opened from the member search, newest first. They are also saved on
 * the phone, under SEARCH_HISTORY_TIMELINE.
 */
export const aSearchHistoryTimelineUser = memberCell<MemberSearchResult[]>(
  'searchHistoryTimelineUser',
  [],
)
/** The last text typed into the box of the member search. */
export const aSetSearchHistory = memberCell('setSearchHistory', '')
/** The term that the member search lists members for. */
export const aSetSearchProfileTimeline = memberCell('setSearchProfileTimeline', '')

/**
 * Call it before going back. All member searches in the stack share one text. So if another one is
 * open below, it searches for the text that was typed last. If only the stack's first screen is
 * below, there is none, and the text is cleared.
 */
export function restoreMemberSearch(indexInStack: number) {
  if (indexInStack <= 1) resetCell(aSetSearchHistory)
  else writeCell(aSetSearchProfileTimeline, readCell(aSetSearchHistory))
}
