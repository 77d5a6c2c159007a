/*
 * Delivers a member's new comment and keeps it in the post's unsent list until the server has
 * accepted it. `postTimelineCommentTask` puts a copy there, starts reading the newest comment ids
 * and, after a short delay, hands over to `deliverCommentTask`, which a resend starts directly.
 * Success removes the copy and counts the stored comment, which joins the loaded list if it fits
 * there. Failure marks the copy as failed. If the outcome is unknown, the ids read before sending
 * are kept with it, so that the next try can look for the comment first.
 */
import {agreed, outcomeOf} from '@/core/api/envelope'
import {sendOnce, markAsClaimed} from '@/core/api/sendOnce'
import {dateNow, toDate} from '@/core/format/dates'
import {aProfileData, sMemberId} from '@/core/member/cells'
import {showSnackbar, SNACKBAR_LONG_MS} from '@/core/snackbar'
import {readCell, type Setter} from '@/core/state/cells'
import {memberCellFamily} from '@/core/state/families'
import {inc, push, updateObj} from '@/core/state/updaters'
import type {Task} from '@/core/tasks/runTask'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {useTask} from '@/core/tasks/useTask'
import {delay} from '@/core/timing'

import type {HubWords} from '../../mentions/markup'
import {isAppendable, SENDING_TEXTS} from '../rules'
import {afTimelineCommentList, countComment, isPostOpen, totalOf} from './commentList'
import {COMMENT, claimOwnComment, fetchNewestCommentIds} from './commentLookUps'
import {postTimelineComment} from './timelineCommentApi'
import type {TimelineComment, UnsentComment} from './types'

const SEND_DELAY_MS = 500

const MAY_BE_STORED = 'Komentarmu mungkin sudah tersimpan. Periksa dulu sebelum mengirimnya lagi.'

/** A post's comments that are being sent or have failed. */
export const afUnsentComments = memberCellFamily<string, UnsentComment[]>('unsentComments', [])

export const dropUnsentComment = (set: Setter, postId: string, localId: string) =>
  set(afUnsentComments(postId), unsent => unsent.filter(({id}) => id !== localId))

/**
 * Keeps local ids apart, even for equal texts under the same post. Two comments in a row become
 * `new-0-…` and `new-1-…`.
 */
let sendCount = 0

export const postTimelineCommentTask: Task<[postId: string, HubWords]> =
  store => async (postId, words) => {
    const copy = ownComment(`new-${sendCount++}-${postId}`, words.description)
    store.set(afUnsentComments(postId), push<UnsentComment>({...copy, words, sending: 'sending'}))
    // If the answer is lost, these ids help to recognise the new comment.
    const looking = fetchNewestCommentIds(postId)
    // The look-up started above runs during this wait, so the ids are often there when sending
    // begins.
    await delay(SEND_DELAY_MS)
    if (store.hasMemberLeft()) markFailed(store.set, postId, copy.id)
    else await deliverCommentTask(store)(postId, copy.id, looking)
  }

/**
 * Without `unansweredAfter` the next try counts as a first one and sends without looking.
 */
const markFailed = (set: Setter, postId: string, localId: string, unansweredAfter?: string[]) =>
  set(
    afUnsentComments(postId),
    updateObj<UnsentComment>({sending: 'failed', unansweredAfter}, {id: localId}),
  )

export const deliverCommentTask: ExclusiveTask<
  [postId: string, localId: string, looking?: ReturnType<typeof fetchNewestCommentIds>]
> =
  ({set, hasMemberLeft}) =>
  async (postId, localId, looking) => {
    // The copy may have been dropped since the try was asked for. Then there is nothing to send.
    const unsent = readCell(afUnsentComments(postId)).find(({id}) => id === localId)
    if (!unsent) return
    const {words, unansweredAfter} = unsent
    // Ids from an earlier lost try take precedence. A new reading could contain the comment which
    // that try stored, and it would pass for an older one.
    const before = unansweredAfter ?? (await (looking ?? fetchNewestCommentIds(postId)))
    // Once the member has signed out, the comment would be sent in the name of whoever signs in
    // next.
    if (hasMemberLeft()) return markFailed(set, postId, localId, unansweredAfter)
    const answer = await sendOnce({
      isUnanswered: unansweredAfter !== undefined,
      send: () => postTimelineComment(postId, words),
      find: () => claimOwnComment(postId, words, before),
    })

    if (!agreed(answer)) {
      const isUnknown = outcomeOf(answer) === 'unknown'
      // A refused comment was not stored, so its next try needs no ids to compare with.
      markFailed(set, postId, localId, isUnknown ? before : undefined)
      // A message now would appear to whoever uses the app next.
      if (hasMemberLeft()) return
      if (isUnknown) showSnackbar(MAY_BE_STORED, SNACKBAR_LONG_MS)
      else if (!isPostOpen(postId)) showSnackbar(SENDING_TEXTS.failed, SNACKBAR_LONG_MS)
      return
    }

    dropUnsentComment(set, postId, localId)
    const stored = answer.data
    // Uses the same key as `claimOwnComment`, so that an equal comment whose answer was lost is
    // not matched with this one.
    if (stored) markAsClaimed(COMMENT, stored.commentid)
    const comment = stored && ownComment(stored.commentid, stored.description || unsent.description)
    if (!addStoredComment(set, postId, comment) && !hasMemberLeft()) {
      showSnackbar(answer.message || 'Berhasil menambahkan komentar', SNACKBAR_LONG_MS)
    }
    return true
  }

export const DoPostTimelineComment = () => useTask(postTimelineCommentTask)

export const DoResendComment = (localId: string) =>
  useExclusiveTask(`resendComment/${localId}`, deliverCommentTask)

/** Returns whether the list now contains the comment. */
function addStoredComment(set: Setter, postId: string, comment?: TimelineComment | null) {
  const list = readCell(afTimelineCommentList(postId))
  // If the page with the new comment was loaded meanwhile, the list already contains it.
  if (list.some(({id}) => id === comment?.id)) return true

  // Read before `countComment` raises it: `isAppendable` compares the list and the total as they
  // were without this comment. With 7 of 12 loaded, the new one stays out until its page comes;
  // with 0 of 0 it is added.
  const total = totalOf(postId)
  // The total grows even if the comment can't be shown, as the server has stored it.
  countComment(set, postId, inc)
  if (!comment || !isPostOpen(postId) || !isAppendable(list.length, total)) return false

  set(afTimelineCommentList(postId), push(comment))
  return true
}

/**
 * Serves both the unsent copy and the stored comment. `isLocalCopy` tells `watchPlaceOf` that the
 * place in the list may differ from the place on the server.
 */
function ownComment(id: string, description: string): TimelineComment {
  const profile = readCell(aProfileData)
  return {
    id,
    description,
    member: profile?.member_name ?? '',
    member_photo: profile?.member_photo ?? '',
    member_category: profile?.member_category ?? '',
    member_username: profile?.member_username ?? '',
    member_id: readCell(sMemberId),
    member_code: profile?.member_code ?? '',
    comment_created: toDate(dateNow(), 'YYYY-MM-DD HH:mm:ss'),
    status_comment: false,
    isLocalCopy: true,
  }
}
