import {agreed, failureMessage, GENERAL_FAILURE, outcomeOf, type Answer} from '@/core/api/envelope'
import {sendOnce} from '@/core/api/sendOnce'
import {showSnackbar} from '@/core/snackbar'
import {readCell} from '@/core/state/cells'
import {runTask, type TaskStore} from '@/core/tasks/runTask'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {endWelcome} from '@/shared/hub/welcome'

import {reloadGallery} from '../../gallery/state'
import {reloadOwnFeeds} from '../../state/feeds'
import {changePost} from '../../state/posts'
import {timelineDetailTask} from '../../state/timelineState'
import {findEdit, findNewPost} from './findSentPost'
import {afPostDraft, changeDraft, readDraft} from './postDraft'
import {editPostFeed, postFeed, type PostFeedRequest, type SavedMedia} from './postFeedApi'
import {requestOf} from './rules'

const REFUSED = 'Maaf, terjadi kesalahan. Silahkan hubungi administrator.'

const NEW_POST = ''

export const postingTimelineTask: ExclusiveTask = cells => async () => {
  const {snapshot} = cells
  const draft = readDraft(snapshot, NEW_POST)
  const request = requestOf(draft)
  const sentAt = draft.lostAt ?? Date.now()
  const answer = await sendOnce<unknown>({
    wasLost: draft.lostAt !== undefined,
    send: () => postFeed(request),
    find: () => findNewPost(draft, sentAt),
  })
  if (!conclude(cells, NEW_POST, answer, sentAt)) return

  endWelcome()
  reloadOwnFeeds()
  reloadGalleries(request)
  return true
}

export const editPostingTimelineTask: ExclusiveTask<[postId: string]> = cells => async postId => {
  const {set, snapshot} = cells
  const draft = readDraft(snapshot, postId)
  const request = requestOf(draft)
  const sentAt = draft.lostAt ?? Date.now()
  const answer = await sendOnce({
    wasLost: draft.lostAt !== undefined,
    send: () => editPostFeed(postId, request),
    find: () => findEdit(draft, postId),
  })

  if (agreed(answer)) {
    const {description = request.description, image, video} = answer.data ?? {}
    changePost(set, postId, {description, status: 'Diedit'})
    if (image || video) changePost(set, postId, {media_list: savedMediaOf(image, video)})
    else void runTask(timelineDetailTask, postId)
    reloadGalleries(request)
  }
  return conclude(cells, postId, answer, sentAt)
}

function savedMediaOf(photos: SavedMedia = [], videos: SavedMedia = []) {
  const [type, saved] = photos.length > 0 ? ['Image', photos] : ['Video', videos]
  return saved.map(({image_url, ...media}) => ({...media, type, url: image_url}))
}

function reloadGalleries(request: PostFeedRequest) {
  const {photos, deletedPhotoIds, videos, deletedVideoIds} = request
  if (photos.length + deletedPhotoIds.length > 0) reloadGallery('foto')
  if (videos.length + deletedVideoIds.length > 0) reloadGallery('video')
}

/** Tells the outcome. A yes uses the draft up, unless another one was begun meanwhile. */
function conclude(
  {reset, snapshot, hasMemberLeft}: TaskStore,
  postId: string,
  answer: Answer,
  sentAt: number,
) {
  if (hasMemberLeft()) return false
  const aDraft = afPostDraft(postId)
  const isStillThere = readCell(aDraft) === snapshot(aDraft)

  if (!agreed(answer)) {
    const lostAt = outcomeOf(answer) === 'unknown' ? sentAt : undefined
    if (isStillThere) changeDraft(postId, {lostAt})
    showSnackbar(failureMessage(answer, answer ? REFUSED : GENERAL_FAILURE))
    return false
  }

  if (answer.message) showSnackbar(answer.message)
  if (isStillThere) reset(aDraft)
  return true
}

/** Each draft has a run of its own. */
export const DoSendPost = (postId: string) =>
  useExclusiveTask(`sendPost-${postId}`, postId ? editPostingTimelineTask : postingTimelineTask)
