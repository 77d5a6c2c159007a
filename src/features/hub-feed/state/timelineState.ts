import {agreed, failureMessage, SHORT_FAILURE} from '@/core/api/envelope'
import type {FetchSource} from '@/core/query/useFetched'
import type {PagedListSource} from '@/core/query/usePagedList'
import {showSnackbar, SNACKBAR_LONG_MS} from '@/core/snackbar'
import {readCell, setterForCurrentMember} from '@/core/state/cells'
import type {Task} from '@/core/tasks/runTask'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {useTask} from '@/core/tasks/useTask'

import {afIsPostGone, afPostingTimelineData, changePost, dropPost, holdListedPost} from './posts'
import {
  getListsTimeline,
  getListsTimelineDetail,
  getReactionLists,
  postDeleteFeed,
  postReaction,
  postTimelineShareCount,
} from './timelineApi'
import type {PostReactionKind, TimelinePost} from './types'

/** Cards take only the id of a row, and draw the post from `afPostingTimelineData`. */
export const fetchListTimeline = ({
  memberid,
}: {
  memberid: string
}): PagedListSource<TimelinePost> => ({
  key: [`fetchListTimeline-${memberid}`],
  async fetchPage(page) {
    const set = setterForCurrentMember()
    const answer = await getListsTimeline({page, memberid})
    for (const post of answer?.data ?? []) {
      if (!readCell(afIsPostGone(post.id))) holdListedPost(set, post)
    }
    return answer
  },
})

export const fetchReactionKinds = (): FetchSource<PostReactionKind[]> => ({
  key: ['reactionKinds'],
  fetch: getReactionLists,
  failsOnRefusal: true,
})

/** Only the server's own word makes a post "gone": a lost connection leaves what is held. */
export const timelineDetailTask: Task<[postId: string], 'loaded' | 'gone' | 'failed'> =
  ({set}) =>
  async postId => {
    const answer = await getListsTimelineDetail({timelineid: postId})
    if (!answer) return 'failed'

    const post = answer.data
    if (post) {
      set(afIsPostGone(postId), false)
      set(afPostingTimelineData(postId), held => ({...held, ...post}))
      return 'loaded'
    }
    if (!answer.status && answer.message) showSnackbar(answer.message)
    if (agreed(answer)) dropPost(set, postId)
    return 'gone'
  }

export const addReactionTask: ExclusiveTask<[kindId: string, postId: string]> =
  ({set}) =>
  async (kindId, postId) => {
    const answer = await postReaction(postId, kindId)
    if (!answer?.data) return showSnackbar(failureMessage(answer, SHORT_FAILURE))

    const {type, name, image, total_count, reaction_list} = answer.data
    changePost(set, postId, post => {
      const isTakenBack = post.reaction_type_by_member === type
      return {
        reaction_type_by_member: isTakenBack ? '' : type,
        reaction_name_by_member: isTakenBack ? '' : name,
        reaction_icon_by_member: isTakenBack ? '' : image,
        reaction_count: total_count,
        reaction_list,
      }
    })
    return true
  }

export const deletePostFeedTask: ExclusiveTask<[postId: string]> =
  ({set}) =>
  async postId => {
    const answer = await postDeleteFeed(postId)
    if (!agreed(answer)) return showSnackbar(failureMessage(answer, SHORT_FAILURE))

    dropPost(set, postId)
    showSnackbar('Feed berhasil dihapus', SNACKBAR_LONG_MS)
    return true
  }

export const postShareCountTimelineTask: Task<[{id: string; type: 'feed'}]> =
  ({set}) =>
  async ({id, type}) => {
    const answer = await postTimelineShareCount(id, type)
    const share_count = agreed(answer) && answer.data?.share_count
    if (share_count) changePost(set, id, {share_count})
  }

export const DoGetTimelineDetail = () => useTask(timelineDetailTask)

/** @offered Sharing runs its task directly. */
export const DoPostShareCountTimeline = () => useTask(postShareCountTimelineTask)

/** The server toggles, so a post's card and its page share one run. */
export const DoPostReaction = (postId: string) =>
  useExclusiveTask(`reaction-${postId}`, addReactionTask)

export const DoDeleteFeed = (postId: string) =>
  useExclusiveTask(`deletePost-${postId}`, deletePostFeedTask)
