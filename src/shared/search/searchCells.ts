import {cell, memberCell} from '@/core/state/cells'

// The header, the start-up and the search screens all reach these.

/** The text in the box of the product search. */
export const aSearchVal = cell('searchVal', '')
/** Past product searches, as stored under SEARCH_HISTORY. */
export const aSearchHistory = memberCell<string[]>('searchHistory', [])

/** A member found earlier in the hub's search. */
export type SearchedMember = {member_id: string; member_name?: string; member_username?: string}

/** Past member searches, newest first, as stored under SEARCH_HISTORY_TIMELINE. */
export const aSearchHistoryTimelineUser = memberCell<SearchedMember[]>(
  'searchHistoryTimelineUser',
  [],
)
/** The last text typed into the box of the member search. */
export const aSetSearchHistory = memberCell('setSearchHistory', '')
/** The term that the member search lists members for. */
export const aSetSearchProfileTimeline = memberCell('setSearchProfileTimeline', '')
