/*
 * Connects the two follow lists to the paged cache and to the shared follow relations. Each
 * fetched page passes its rows' follow states on to those relations, and screens read them from
 * there instead of from the rows. That lets a cached row show a follow made after it was loaded.
 */
import {useMemo} from 'react'

import type {PagedListSource} from '@/core/query/usePagedList'
import {derived} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {followingListId} from '@/shared/hub/memberProfileState'
import {afRelation, expectRelations, relationOf} from '@/shared/hub/relations'

import {
  getFollowerList,
  getFollowingList,
  type FollowListItem,
  type FollowListQuery,
} from './followListApi'

export type FollowListSource = (query: FollowListQuery) => PagedListSource<FollowListItem>

/**
 * The search is part of the key, so each search text has its own cached pages.
 */
export const fetchFollowerList: FollowListSource = query => ({
  key: [`fetchFollowerList-${query.memberid}`, query.search],
  fetchPage: page => loadPage(getFollowerList, {...query, page}),
})

export const fetchFollowingList: FollowListSource = query => ({
  key: [followingListId(query.memberid), query.search],
  fetchPage: page => loadPage(getFollowingList, {...query, page}),
})

/**
 * Loads a page and saves its members' follow states. Showing a cached page doesn't change them,
 * since that page may be outdated.
 */
async function loadPage(get: typeof getFollowerList, query: FollowListQuery & {page: number}) {
  // Called before the request goes out, not when the answer arrives. Keep this order.
  const learn = expectRelations()
  const answer = await get(query)
  // An answer without data teaches nothing and is still returned as it came.
  for (const row of answer?.data ?? []) {
    learn(row.follower_id, relationOf(row.status, row.status_followed))
  }
  return answer
}

/**
 * The loaded rows whose members still follow the viewer. A removal changes the relation, so the
 * row disappears without a new fetch. The memo keeps one derived cell per `rows` array instead of
 * building one on each render.
 */
export function useRemainingFollowers(rows: FollowListItem[]) {
  const sRemaining = useMemo(
    () => derived(get => rows.filter(row => get(afRelation(row.follower_id)).followsViewer)),
    [rows],
  )
  return useCellValue(sRemaining)
}
