import {agreed, failureMessage, isVerdict, SHORT_FAILURE, writeFailure} from '@/core/api/envelope'
import type {FetchSource} from '@/core/query/useFetched'
import type {PagedListSource} from '@/core/query/usePagedList'
import {showSnackbar, SNACKBAR_LONG_MS} from '@/core/snackbar'
import {memberCell, readCell, setterForCurrentMember} from '@/core/state/cells'
import {nextMoment} from '@/core/state/newest'
import type {Task} from '@/core/tasks/runTask'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {useTask} from '@/core/tasks/useTask'

import {reloadGallery} from '../gallery/state'
import {feedIdOf} from './feeds'
import {afPostGoneAt, afPostingTimelineData, changePost, dropPost, holdPost} from './posts'
import {
  getListsTimeline,
  getListsTimelineDetail,
  getReactionLists,
  postDeleteFeed,
  postReaction,
  postTimelineShareCount,
} from './timelineApi'
import type {PostReactionKind, SentPost} from './types'

/**
 * True once the member has deleted a post, or tried to. Posts may then have moved to an earlier
 * page, so with each further page, the page before it is loaded again.
 */
const aDeletesPosts = memberCell('deletesPosts', false)

/**
 * The pages of a feed. A card takes only the id from its row, and draws the post from
 * `afPostingTimelineData`.
 */
export const fetchListTimeline = ({memberid}: {memberid: string}): PagedListSource<SentPost> => ({
  key: [feedIdOf(memberid)],
  async fetchPage(page) {
    const answer = await loadListedPosts(page, memberid)
    if (page === 1 || !answer || !readCell(aDeletesPosts)) return answer

    // A deletion may have moved a post up to the previous page, which was loaded earlier. Loading
    // that page again finds the post.
    const before = await loadListedPosts(page - 1, memberid)
    const rows = answer.data ?? []
    const next = rows.length > 0 ? answer.page : undefined
    return {...answer, data: [...(before?.data ?? []), ...rows], page: next}
  },
})

async function loadListedPosts(page: number, memberid: string) {
  const set = setterForCurrentMember()
  const askedAt = nextMoment()
  const answer = await getListsTimeline({page, memberid})
  for (const post of answer?.data ?? []) holdPost(set, {...post, reported: false}, askedAt)
  return answer
}

export const fetchReactionKinds = (): FetchSource<PostReactionKind[]> => ({
  key: ['reactionKinds'],
  fetch: getReactionLists,
  failsOnRefusal: true,
})

/** Loads one post. "gone" means that the server answered without the post. */
export const timelineDetailTask: Task<
  [postId: string, timeoutMs?: number],
  'loaded' | 'gone' | 'failed'
> =
  ({set, hasMemberLeft}) =>
  async (postId, timeoutMs) => {
    const askedAt = nextMoment()
    const answer = await getListsTimelineDetail({timelineid: postId, timeoutMs})
    if (!isVerdict(answer)) return 'failed'

    if (answer.data) {
      holdPost(set, answer.data, askedAt)
      return 'loaded'
    }
    if (!answer.status && answer.message && !hasMemberLeft()) showSnackbar(answer.message)
    if (agreed(answer)) dropPost(set, postId)
    return 'gone'
  }

export const addReactionTask: ExclusiveTask<[kindId: string, postId: string]> =
  cells => async (kindId, postId) => {
    // Read first, to see later whether the server has stored the new reaction.
    const before = cells.snapshot(afPostingTimelineData(postId))?.reaction_type_by_member
    const answer = await postReaction(postId, kindId)
    if (cells.hasMemberLeft()) return
    if (!answer?.data) {
      // The server may have stored the reaction anyway, and the next press would remove it.
      await timelineDetailTask(cells)(postId)
      const now = readCell(afPostingTimelineData(postId))?.reaction_type_by_member
      if (now !== before) return true
      if (!cells.hasMemberLeft()) showSnackbar(failureMessage(answer, SHORT_FAILURE))
      return
    }

    const {type, name, image, total_count, reaction_list} = answer.data
    const isTakenBack = before === type
    changePost(cells.set, postId, {
      reaction_type_by_member: isTakenBack ? '' : type,
      reaction_name_by_member: isTakenBack ? '' : name,
      reaction_icon_by_member: isTakenBack ? '' : image,
      reaction_count: total_count,
      reaction_list,
    })
    return true
  }

export const deletePostFeedTask: ExclusiveTask<[postId: string]> = cells => async postId => {
  const media = cells.snapshot(afPostingTimelineData(postId))?.media_list[0]
  cells.set(aDeletesPosts, true)
  const answer = await postDeleteFeed(postId)
  // The post may be gone although the answer was lost or reported a failure.
  if (!agreed(answer)) await timelineDetailTask(cells)(postId)
  if (cells.hasMemberLeft()) return
  const isGone = readCell(afPostGoneAt(postId)) > 0
  if (!agreed(answer) && !isGone) {
    return showSnackbar(writeFailure(answer, 'Postingan', 'dihapus'), SNACKBAR_LONG_MS)
  }

  dropPost(cells.set, postId)
  if (media) reloadGallery(media.type === 'Video' ? 'video' : 'foto')
  showSnackbar('Feed berhasil dihapus', SNACKBAR_LONG_MS)
  return true
}

export const postShareCountTimelineTask: Task<[{id: string; type: 'feed'}]> =
  ({set}) =>
  async ({id, type}) => {
    const answer = await postTimelineShareCount(id, type)
    const share_count = agreed(answer) && answer.data?.share_count
    // When two shares follow each other quickly, the answer to the first may come last. So the
    // higher count stays.
    if (share_count)
      changePost(set, id, post => ({share_count: Math.max(post.share_count, share_count)}))
  }

export const DoGetTimelineDetail = () => useTask(timelineDetailTask)

/** @offered Unused for now: `sharing.ts` runs the task without this hook. */
export const DoPostShareCountTimeline = () => useTask(postShareCountTimelineTask)

/** The server removes a reaction that is sent twice, so all buttons for a post share one task. */
export const DoPostReaction = (postId: string) =>
  useExclusiveTask(`reaction/${postId}`, addReactionTask)

export const DoDeleteFeed = (postId: string) =>
  useExclusiveTask(`deletePost/${postId}`, deletePostFeedTask)
