import {agreed, failureMessage, GENERAL_FAILURE, type Answer} from '@/core/api/envelope'
import {showSnackbar} from '@/core/snackbar'
import {readCell, type Setter} from '@/core/state/cells'
import type {TaskStore} from '@/core/tasks/runTask'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {endWelcome} from '@/shared/hub/welcome'

import {aValidateReloadImageGallery, aValidateReloadVideoGallery} from '../../gallery/state'
import {changePost} from '../../state/posts'
import {aValidateReload} from '../../state/reloadRequests'
import {aDraftNumber, aIdPostTimeline, resetComposer, sDraft} from './createPostState'
import {editPostFeed, postFeed, type PostFeedRequest} from './postFeedApi'
import {requestOf} from './rules'

const REFUSED = 'Maaf, terjadi kesalahan. Silahkan hubungi administrator.'

export const postingTimelineTask: ExclusiveTask = cells => async () => {
  const {set, snapshot} = cells
  const request = requestOf(snapshot(sDraft))
  const answer = await postFeed(request)
  if (!conclude(cells, answer)) return

  endWelcome()
  set(aValidateReload, true)
  reloadGalleries(set, request)
  return true
}

export const editPostingTimelineTask: ExclusiveTask = cells => async () => {
  const {set, snapshot} = cells
  const postId = snapshot(aIdPostTimeline)
  const request = requestOf(snapshot(sDraft))
  const answer = await editPostFeed(postId, request)

  if (agreed(answer) && answer.data) {
    const {description, image, video} = answer.data
    reloadGalleries(set, request)

    const [type, saved] = image.length > 0 ? ['Image', image] : ['Video', video]
    const media_list = saved.map(({image_url, ...media}) => ({...media, type, url: image_url}))
    changePost(set, postId, {description, media_list, status: 'Diedit'})
  }
  return conclude(cells, answer)
}

function reloadGalleries(set: Setter, request: PostFeedRequest) {
  const {photos, deletedPhotoIds, videos, deletedVideoIds} = request
  if (photos.length + deletedPhotoIds.length > 0) set(aValidateReloadImageGallery, true)
  if (videos.length + deletedVideoIds.length > 0) set(aValidateReloadVideoGallery, true)
}

/** Tells the outcome. A yes empties the composer, unless another post was begun meanwhile. */
function conclude({snapshot, hasMemberLeft}: TaskStore, answer: Answer) {
  if (hasMemberLeft()) return false
  if (!answer?.status) {
    showSnackbar(failureMessage(answer, answer ? REFUSED : GENERAL_FAILURE))
    return false
  }

  if (answer.message) showSnackbar(answer.message)
  if (readCell(aDraftNumber) === snapshot(aDraftNumber)) resetComposer()
  return true
}

export const DoPostingTimeline = () => useExclusiveTask('sendPost', postingTimelineTask)
export const DoEditPostingTimeline = () => useExclusiveTask('sendPost', editPostingTimelineTask)
