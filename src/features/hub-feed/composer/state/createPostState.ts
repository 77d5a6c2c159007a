/*
 * Keeps the composer's draft in a set of cells that are filled, judged and cleared together. Typed
 * markup is stored at once, and its words reach the form when the typing pauses. `sDraft` joins
 * the form, the mode, the video field and the stored post, and both the posting check and the
 * question before leaving judge that joined value. Starting an edit clears the old draft before it
 * fills the cells and opens the composer.
 */
import {createDebounce} from '@/core/hooks/useDebounce'
import {goBack} from '@/core/navigation/openRoute'
import {cellField, derived, memberCell, readCell, resetCell, writeCell} from '@/core/state/cells'
import {inc} from '@/core/state/updaters'
import {openHubRoute} from '@/shared/hub/hubRoutes'

import {wordsOf} from '../../mentions/markup'
import {afPostingTimelineData} from '../../state/posts'
import {canBePosted, differsFromStart, lengthOf, modeOf, videoLinkOf} from './rules'
import type {Draft, FormMedia, PostForm} from './rules'

const WRITE_DELAY_MS = 500

const defaultPostForm: PostForm = {
  description: '',
  description_plain_text: '',
  mentions: [],
  media_list: [],
}

/** The post that is being edited; "" for a new one. */
export const aIdPostTimeline = memberCell('aIdPostTimeline', '')
export const aCreatePostForm = memberCell('createPostForm', defaultPostForm)
/**
 * Points into the form's `media_list`, so `resetComposer` clears it along with the form.
 */
export const aPostMedia = cellField(aCreatePostForm, 'media_list')
/**
 * Has three states: true for photos, false for a video, undefined while neither is chosen.
 */
export const aIsUploadTimelineImage = memberCell<Draft['isPhotoMode']>(
  'isUploadTimelineImage',
  undefined,
)
export const aInputVideo = memberCell('aInputVideo', '')

/** The text box, in mention markup. The form takes its cleaned words when the typing pauses. */
export const aTypedPostText = memberCell('aTypedPostText', '')
/**
 * True from a key press until the form has taken the words. Meanwhile `sValidatePost` is false, so
 * a form that lags behind the text box doesn't count as ready.
 */
const aLoadingMentionInput = memberCell('aLoadingMentionInput', false)

/** The question before leaving is shown. */
export const aValidateBackPost = memberCell('validateBackPost', false)
export const aImagePreviewPostingTimeline = memberCell<FormMedia | undefined>(
  'imagePreviewPostingTimeline',
  undefined,
)

/** Tells a late answer whether the composer still holds the draft that was sent. */
export const aDraftNumber = memberCell('aPostDraftNumber', 0)

export const sDraft = derived((get): Draft => {
  const postId = get(aIdPostTimeline)
  return {
    form: get(aCreatePostForm),
    isPhotoMode: get(aIsUploadTimelineImage),
    videoField: get(aInputVideo),
    stored: postId ? get(afPostingTimelineData(postId)) : null,
  }
})

export const sValidatePost = derived(get => !get(aLoadingMentionInput) && canBePosted(get(sDraft)))

/**
 * Counts the plain text of the form, not the markup in the box, so the numbers change only after
 * the typing pause.
 */
const sLength = derived(get => lengthOf(get(aCreatePostForm).description_plain_text))
export const sPostLetters = derived(get => get(sLength).letters)
export const sPostLimit = derived(get => get(sLength).limit)

const pendingWrite = createDebounce()

export function typePostText(markup: string) {
  writeCell(aTypedPostText, markup)
  writeCell(aLoadingMentionInput, true)
  // The text is read from the cell when the write runs, and spreading `form` first keeps its
  // `media_list`.
  pendingWrite.schedule(() => {
    writeCell(aCreatePostForm, form => ({...form, ...wordsOf(readCell(aTypedPostText))}))
    resetCell(aLoadingMentionInput)
  }, WRITE_DELAY_MS)
}

export function resetComposer() {
  // Without this, a write scheduled for the old draft could still run and change the form and the
  // loading flag of the next one.
  pendingWrite.cancel()
  resetCell(aIdPostTimeline)
  resetCell(aInputVideo)
  resetCell(aIsUploadTimelineImage)
  resetCell(aCreatePostForm)
  resetCell(aTypedPostText)
  resetCell(aLoadingMentionInput)
  resetCell(aValidateBackPost)
  resetCell(aImagePreviewPostingTimeline)
  // Counted up, not reset like the rest: back at 0, it could equal the number of an earlier draft,
  // and a late answer would seem to belong to this one.
  writeCell(aDraftNumber, inc)
}

export function leaveComposer() {
  resetComposer()
  goBack()
}

export function askToLeaveComposer() {
  // The typed text is passed as well, because the form can be up to 500 ms behind it.
  const wouldLoseWork = differsFromStart(readCell(sDraft), readCell(aTypedPostText))
  if (wouldLoseWork) writeCell(aValidateBackPost, true)
  else leaveComposer()
}

/** Opens the composer on one of the member's own posts. */
export function beginPostEdit(postId: string) {
  const post = readCell(afPostingTimelineData(postId))
  resetComposer()
  if (post) {
    const {description, media_list} = post
    writeCell(aIdPostTimeline, postId)
    writeCell(aCreatePostForm, {...wordsOf(description), media_list})
    // A space follows a description that isn't empty, so "Halo" becomes "Halo " while "" stays "".
    writeCell(aTypedPostText, description && `${description} `)
    writeCell(aIsUploadTimelineImage, modeOf(media_list))
    writeCell(aInputVideo, videoLinkOf(media_list))
  }
  openHubRoute('CreatePost')
}
