/*
 * Requests one page of a member's photos or videos from the feed gallery, with the token passed
 * apart from the query.
 */
import {apiClient} from '@/core/api/clients'
import {RAZUR_FEED_GALLERY} from '@/core/api/endpoints'
import {sendPaged} from '@/core/api/send'

/**
 * Sent as the limit of each request, so a page brings at most 15 items.
 */
const GALLERY_PAGE_SIZE = 15

export type GalleryItem = {
  id_feed: string
  url: string
  /** The thumbnail of a video. */
  meta?: string
  description_plain_text: string
  feed_created: string
}

export type GalleryType = 'foto' | 'video'

type GalleryPage = {token: string; type: GalleryType; page: number; memberid: string}

export const getGallery = ({token, type, page, memberid}: GalleryPage) =>
  sendPaged<GalleryItem>(apiClient, {
    path: RAZUR_FEED_GALLERY,
    query: {type, page, limit: GALLERY_PAGE_SIZE, memberid},
    token,
  })
