import {withPlainSigns} from '@/core/format/text'
import type {Profile} from '@/core/member/types'

import {wordsOf} from '../mentions/markup'
import {isReadOnly} from '../state/posts'
import type {TimelinePost} from '../state/types'
import {COMMENT_PAGE_SIZE} from './state/timelineCommentApi'
import type {TimelineComment} from './state/types'

const LONGEST_COMMENT = 250

export const SENDING_TEXTS = {
  sending: 'Memposting Komentar...',
  failed: 'Gagal Mengirimkan Pesan',
  deleting: 'Menghapus Komentar...',
}

/** A post that an admin has removed, or that reports have hidden, shows to its author only. */
export const isWithheldFrom = (viewerId: string, post: TimelinePost) =>
  ['4', '5'].includes(post.status_code) && post.member_id !== viewerId

/** What a long press on a comment opens. */
export function longPressOf(
  comment: Pick<TimelineComment, 'sending' | 'member_code'>,
  post: Pick<TimelinePost, 'status_code' | 'member_uuid'> | null,
  viewer: Pick<Profile, 'member_code' | 'member_uuid'> | null,
) {
  if (!post || isReadOnly(post)) return undefined
  if (comment.sending) return comment.sending === 'failed' ? 'resend' : undefined

  const isAuthor = isSame(viewer?.member_code, comment.member_code)
  return isAuthor || isSame(viewer?.member_uuid, post.member_uuid) ? 'options' : undefined
}

const isSame = (one?: string, other?: string) => Boolean(one) && one === other

export const isAppendable = (loaded: number, total: number) => loaded <= 1 || loaded >= total

/** Without a reload, the next page would skip a comment. */
export const reloadsAfterDeletion = (loaded: number, total: number) =>
  loaded % COMMENT_PAGE_SIZE === 0 ||
  // `+ 1` stands for the member's own new comment.
  [loaded, total].some(count => count % (COMMENT_PAGE_SIZE + 1) === 0)

/**
 * `wordsOf` would remove emoji and accented letters unnoticed, so a text that contains any can't be
 * sent.
 */
export function isSendable(markup: string) {
  const {description} = wordsOf(markup)
  return description !== '' && description === withPlainSigns(markup).trim()
}

/**
 * The `maxLength` of the comment field. Line breaks don't count towards the limit. A longer text
 * can come from a chosen mention or an edit: Android would cut off what exceeds `maxLength`.
 */
export const maxCommentLength = (plainText: string) =>
  Math.max(LONGEST_COMMENT + plainText.split('\n').length - 1, plainText.length)
