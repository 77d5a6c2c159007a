/*
 * Describes one row of a member's gallery and asks the server for one page of such rows, of one
 * kind at a time.
 */
import {each, optionalText, record, text, type Shaped} from '@/core/api/shape'
import {apiClient} from '@/core/api/clients'
import {RAZUR_FEED_GALLERY} from '@/core/api/endpoints'
import {sendPaged} from '@/core/api/send'

const GALLERY_PAGE_SIZE = 15

/**
 * A row is one photo or video, not one post, so several rows may share an id_feed.
 */
const galleryItemShape = record({
  ...each(text, 'id_feed', 'url', 'description_plain_text', 'feed_created'),
  /** The thumbnail of a video. */
  meta: optionalText,
})
export type GalleryItem = Shaped<typeof galleryItemShape>

export type GalleryType = 'foto' | 'video'

type GalleryPage = {token: string; type: GalleryType; page: number; memberid: string}

export const getGallery = ({token, type, page, memberid}: GalleryPage) =>
  sendPaged(apiClient, {
    path: RAZUR_FEED_GALLERY,
    query: {type, page, limit: GALLERY_PAGE_SIZE, memberid},
    token,
    rows: galleryItemShape,
  })
