import type {PagedListSource} from '@/core/query/usePagedList'
import {readCell, resetCell, writeCell} from '@/core/state/cells'
import {asyncStorage} from '@/core/storage/asyncStorage'
import {aSearchHistoryTimelineUser} from '@/shared/search/searchCells'

import {getSearchProfile, type MemberSearch, type MemberSearchResult} from './memberSearchApi'

const HISTORY_LENGTH = 3

export const fetchSearchProfile = (search: MemberSearch): PagedListSource<MemberSearchResult> => ({
  key: [`fetchSearchProfile-${search.search}`, Boolean(search.isUsername)],
  fetchPage: page => getSearchProfile({...search, page}),
})

export function rememberSearchedMember(member: MemberSearchResult) {
  const others = readCell(aSearchHistoryTimelineUser).filter(
    ({member_id}) => member_id !== member.member_id,
  )
  const history = [member, ...others].slice(0, HISTORY_LENGTH)
  writeCell(aSearchHistoryTimelineUser, history)
  asyncStorage.setObject('SEARCH_HISTORY_TIMELINE', history)
}

export function forgetSearchedMembers() {
  resetCell(aSearchHistoryTimelineUser)
  asyncStorage.remove('SEARCH_HISTORY_TIMELINE')
}
