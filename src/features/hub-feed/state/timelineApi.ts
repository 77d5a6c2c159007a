/*
 * Builds the hub feed's requests and names the shape that each answered field is read into. The
 * tasks in `timelineState.ts` call these functions and put the results into the post cells;
 * nothing is stored here. A page and a single post are both read with `sentPostShape`, so a field
 * that the server left out stays missing and can't replace a known value with a default.
 */
import {apiClient} from '@/core/api/clients'
import {
  ADD_REACTION,
  RAZUR_FEED_SHARED,
  REACTION_LISTS,
  TIMELINE_LISTS,
  TIMELINE_POST_DELETE,
} from '@/core/api/endpoints'
import {send, sendPaged} from '@/core/api/send'
import {each, idOrNone, list, number, record, text} from '@/core/api/shape'

import {reactionKindShape, reactionSummaryShape, sentPostShape} from './types'

/**
 * With 7 posts to a page, post 8 opens page 2. Once an earlier post is deleted, it moves to page
 * 1, which `fetchListTimeline` therefore reads again.
 */
const FEED_PAGE_SIZE = 7

type FeedPage = {page: number; memberid: string; timeoutMs?: number}

/** With "" as `memberid`, it loads the feed of all members. */
export const getListsTimeline = ({page, memberid, timeoutMs}: FeedPage) =>
  sendPaged(apiClient, {
    path: TIMELINE_LISTS,
    query: {page, limit: FEED_PAGE_SIZE, memberid},
    rows: sentPostShape,
    onFailure: 'outcome',
    timeoutMs,
  })

type PostQuestion = {timelineid: string; timeoutMs?: number}

export const getListsTimelineDetail = ({timelineid, timeoutMs}: PostQuestion) =>
  send(apiClient, {
    path: TIMELINE_LISTS,
    query: {id: timelineid},
    expects: sentPostShape,
    onFailure: 'outcome',
    timeoutMs,
  })

export const getReactionLists = () =>
  send(apiClient, {path: REACTION_LISTS, expects: list(reactionKindShape)})

/**
 * Sending the viewer's current reaction again removes it. `type` in the answer is the kind that was
 * added or removed.
 */
export const postReaction = (id: string, type: string) =>
  send(apiClient, {
    path: ADD_REACTION,
    urlEncoded: {id, type},
    expects: record({
      type: idOrNone,
      ...each(text, 'name', 'image'),
      total_count: number,
      reaction_list: list(reactionSummaryShape),
    }),
  })

export const postDeleteFeed = (id: string) =>
  send(apiClient, {path: TIMELINE_POST_DELETE, urlEncoded: {id}, onFailure: 'serverBody'})

/**
 * The answer carries a total, not a step, so the caller can keep the higher of two counts.
 */
export const postTimelineShareCount = (id: string, type: 'feed') =>
  send(apiClient, {
    path: RAZUR_FEED_SHARED,
    form: {id, type},
    expects: record({share_count: number}),
  })
