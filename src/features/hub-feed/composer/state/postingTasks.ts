import {agreed, failureMessage, outcomeOf, type Answer} from '@/core/api/envelope'
import {sendOnce, markAsClaimed} from '@/core/api/sendOnce'
import {showSnackbar, SNACKBAR_LONG_MS} from '@/core/snackbar'
import {runTask, type TaskStore} from '@/core/tasks/runTask'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {endWelcome} from '@/shared/hub/welcome'

import {reloadGallery} from '../../gallery/state'
import {reloadOwnFeeds, restartOwnFeeds} from '../../state/feeds'
import {changePost} from '../../state/posts'
import {timelineDetailTask} from '../../state/timelineState'
import {fetchSentEdit, claimNewPost, fetchNewestPostIds, POST} from './findSentPost'
import {afPostDraft} from './postDraft'
import {editPostFeed, postFeed, type PostFeedRequest, type SavedMedia} from './postFeedApi'
import {newMediaKeyOf, requestOf, type UnansweredTry} from './rules'

const REFUSED = 'Maaf, terjadi kesalahan. Silahkan hubungi administrator.'
const MAY_BE_STORED = 'Postinganmu mungkin sudah tersimpan. Periksa dulu sebelum mengirimnya lagi.'

const NEW_POST = ''

export const postingTimelineTask: ExclusiveTask = cells => async () => {
  const draft = cells.snapshot(afPostDraft(NEW_POST))
  const request = requestOf(draft)
  const media = newMediaKeyOf(draft)
  // A draft with changed photos or video counts as a different post.
  const unanswered = draft.unanswered?.media === media ? draft.unanswered : undefined
  const knownBefore = unanswered?.before
  const before = knownBefore ?? (await fetchNewestPostIds())
  // After a sign-out, the post would appear in the name of whoever signs in next.
  if (cells.hasMemberLeft()) return
  const answer = await sendOnce({
    isUnanswered: knownBefore !== undefined,
    send: () => postFeed(request),
    find: () => claimNewPost(draft, before),
  })
  // The member may have left the composer, or signed out and in again, and be looking at a feed.
  if (outcomeOf(answer) === 'unknown') restartOwnFeeds()
  else if (agreed(answer)) reloadOwnFeeds()
  if (!conclude(cells, NEW_POST, answer, {media, before})) return
  if (answer?.data?.id) markAsClaimed(POST, answer.data.id)

  endWelcome()
  reloadGalleries(request)
  return true
}

export const editPostingTimelineTask: ExclusiveTask<[postId: string]> = cells => async postId => {
  const {set, snapshot} = cells
  const draft = snapshot(afPostDraft(postId))
  const request = requestOf(draft)
  const media = newMediaKeyOf(draft)
  let lastTry = draft.unanswered ?? {media}
  let {stored} = draft
  const answer = await sendOnce({
    isUnanswered: draft.unanswered !== undefined,
    // An unanswered try may have saved the new photos. `find` puts them into `stored`, so that this
    // request doesn't add them twice.
    send() {
      lastTry = {...lastTry, media}
      return editPostFeed(postId, requestOf({...draft, stored}))
    },
    async find() {
      const found = await fetchSentEdit({...draft, stored}, postId, media_list => {
        stored = stored && {...stored, media_list}
      })
      // Without comparing `media`, photos picked after the last try might not be sent.
      return found && {...found, status: found.status && lastTry.media === media}
    },
  })

  if (agreed(answer)) {
    const {description = request.description, image, video} = answer.data ?? {}
    changePost(set, postId, {description, status: 'Diedit'})
    if (image || video) changePost(set, postId, {media_list: savedMediaOf(image, video)})
    else void runTask(timelineDetailTask, postId)
    reloadGalleries(request)
  }
  return conclude(cells, postId, answer, lastTry)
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

/**
 * Tells the member whether the post was sent. Empties the draft after a success, or notes in it
 * that the answer was lost.
 */
function conclude(
  {set, reset, hasMemberLeft}: TaskStore,
  postId: string,
  answer: Answer,
  unanswered: UnansweredTry,
) {
  const aDraft = afPostDraft(postId)
  // Nothing typed is lost: the draft can't be changed while it is being sent.
  if (agreed(answer)) reset(aDraft)
  // Always a new object: that is how `CreatePostTopNavigator` sees that another answer was lost.
  if (outcomeOf(answer) === 'unknown')
    set(aDraft, draft => ({...draft, unanswered: {...unanswered}}))
  if (hasMemberLeft()) return false

  if (!agreed(answer)) {
    showSnackbar(answer ? failureMessage(answer, REFUSED) : MAY_BE_STORED, SNACKBAR_LONG_MS)
    return false
  }
  if (answer.message) showSnackbar(answer.message)
  return true
}

export const sendingKey = (postId: string) => `sendPost/${postId}`

export const DoSendPost = (postId: string) =>
  useExclusiveTask(sendingKey(postId), postId ? editPostingTimelineTask : postingTimelineTask)
