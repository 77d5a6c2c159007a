/*
 * Sends a new or an edited post to the server as form fields. Both calls build their fields with
 * `formOf`, and an edit adds the post's id. They differ in the answer they expect: a new post may
 * return its id, an edit the saved description and media.
 */
import {apiClient} from '@/core/api/clients'
import {RAZUR_FEED_ADD, RAZUR_FEED_UPDATE} from '@/core/api/endpoints'
import type {UploadFile} from '@/core/api/envelope'
import {numbered, type FormFields} from '@/core/api/requestParts'
import {send} from '@/core/api/send'
import {
  each,
  list,
  optional,
  optionalText,
  record,
  sometimes,
  text,
  type Shaped,
} from '@/core/api/shape'

import type {HubWords} from '../../mentions/markup'

export type PostFeedRequest = HubWords & {
  photos: UploadFile[]
  /** `uri` is the link of the video, `meta` the URL of its thumbnail. */
  videos: {uri: string; meta: string}[]
  /**
   * `formOf` passes these on for both calls, so a new post needs the two lists as well, even if
   * empty.
   */
  deletedPhotoIds: string[]
  deletedVideoIds: string[]
}

/**
 * Used for photos and videos alike, so a saved video also comes under the `image_` names.
 */
const savedMedia = list(record(each(text, 'image_id', 'image_url', 'meta')))
export type SavedMedia = Shaped<typeof savedMedia>

export const postFeed = (post: PostFeedRequest) =>
  send(apiClient, {
    path: RAZUR_FEED_ADD,
    form: formOf(post),
    expects: record({id: sometimes(optionalText)}),
    onFailure: 'serverBody',
  })

export const editPostFeed = (id: string, post: PostFeedRequest) =>
  send(apiClient, {
    path: RAZUR_FEED_UPDATE,
    form: {id, ...formOf(post)},
    expects: record({
      description: optionalText,
      image: optional(savedMedia),
      video: optional(savedMedia),
    }),
    onFailure: 'serverBody',
  })

/**
 * A video gives two fields that share an index: the first becomes `video[0]` and `video_meta[0]`.
 * They must keep the same number, as it alone ties a thumbnail to its link. An empty `meta` is
 * still sent, and without videos neither field appears.
 */
const formOf = (post: PostFeedRequest): FormFields => ({
  description: post.description,
  description_plain_text: post.description_plain_text,
  ...numbered('image', post.photos),
  ...Object.fromEntries(
    post.videos.flatMap(({uri, meta}, index) => [
      [`video[${index}]`, uri],
      [`video_meta[${index}]`, meta],
    ]),
  ),
  ...numbered('deletedimage', post.deletedPhotoIds),
  ...numbered('deletedvideo', post.deletedVideoIds),
  ...numbered('user_id_mention', post.mentions),
})
