import {apiClient} from '@/core/api/clients'
import {TIMELINE_SEARCH_PROFILE} from '@/core/api/endpoints'
import {sendPaged} from '@/core/api/send'
import {each, id, optionalText, record, type Shaped} from '@/core/api/shape'

const SEARCH_PAGE_SIZE = 15

export const memberShape = record({
  member_id: id,
  ...each(optionalText, 'member_name', 'member_username', 'member_photo', 'member_category'),
})
export type MemberSearchResult = Shaped<typeof memberShape>

export type MemberSearch = {search: string; isUsername?: boolean}

export const getSearchProfile = ({
  page,
  search,
  isUsername = false,
}: MemberSearch & {page: number}) =>
  sendPaged(apiClient, {
    path: TIMELINE_SEARCH_PROFILE,
    query: {page, limit: SEARCH_PAGE_SIZE, search, is_username: String(isUsername)},
    rows: memberShape,
  })
