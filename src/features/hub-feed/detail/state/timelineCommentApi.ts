/*
 * Wraps the four requests for a post's comments: reading a page, adding, editing and deleting.
 * Each function states the form or query and the shape that it expects back. Adding and editing
 * share `wordFields`, so both send texts and mentions in the same form.
 */
import {apiClient} from '@/core/api/clients'
import {
  RAZUR_COMMENT,
  TIMELINE_COMMENT_ADD,
  TIMELINE_COMMENT_DELETE,
  TIMELINE_COMMENT_UPDATE,
} from '@/core/api/endpoints'
import {numbered} from '@/core/api/requestParts'
import {agreed, asList} from '@/core/api/envelope'
import {send, sendPaged} from '@/core/api/send'
import {id, record, text} from '@/core/api/shape'

import type {HubWords} from '../../mentions/markup'
import {commentShape} from './types'

/**
 * Also turns places into pages in `commentLookUps`: places 0 to 6 are on page 1, place 7 is on
 * page 2.
 */
export const COMMENT_PAGE_SIZE = 7

type CommentPage = {page: number; feedid: string; timeoutMs?: number}

/** A refusal may mean that the post has no comments. The post's `comment_count` tells. */
export async function fetchTimelineComments({page, feedid, timeoutMs}: CommentPage) {
  const answer = await sendPaged(apiClient, {
    path: RAZUR_COMMENT,
    query: {page, limit: COMMENT_PAGE_SIZE, feedid},
    rows: commentShape,
    onFailure: 'outcome',
    timeoutMs,
  })
  // A refusal that carries data, even an empty array, is treated as a list. One without data stays
  // a refusal, and a lost answer stays undefined.
  return agreed(answer) || answer?.data ? asList(answer) : answer
}

export const postTimelineComment = (postId: string, words: HubWords) =>
  send(apiClient, {
    path: TIMELINE_COMMENT_ADD,
    form: {id: postId, ...wordFields(words)},
    expects: record({commentid: id, description: text}),
    onFailure: 'outcome',
  })

export const postUpdateTimelineComment = (commentId: string, words: HubWords) =>
  send(apiClient, {
    path: TIMELINE_COMMENT_UPDATE,
    form: {id: commentId, ...wordFields(words)},
    expects: record({description: text}),
    onFailure: 'serverBody',
  })

export const postDeleteTimelineComment = (commentId: string) =>
  send(apiClient, {
    path: TIMELINE_COMMENT_DELETE,
    form: {id: commentId},
    expects: record({id}),
    onFailure: 'serverBody',
  })

/**
 * The mentions become numbered fields under one name; the other texts keep their own.
 */
const wordFields = ({mentions, ...texts}: HubWords) => ({
  ...texts,
  ...numbered('user_id_mention', mentions),
})
