import {sToken} from '@/core/member/cells'
import type {PagedListSource} from '@/core/query/usePagedList'
import {memberCell, readCell} from '@/core/state/cells'

import {getGallery, type GalleryItem, type GalleryType} from './api'

// Set by the action that makes a gallery stale, cleared by the screen that reloads it.
export const aValidateReloadImageGallery = memberCell('aValidateReloadImageGallery', false)
export const aValidateReloadVideoGallery = memberCell('aValidateReloadVideoGallery', false)

/** The photos or the videos of a member's posts. */
export const fetchListGallery = ({
  type,
  memberId,
}: {
  type: GalleryType
  memberId: string
}): PagedListSource<GalleryItem> => ({
  key: [`fetchGallery-${type}`, sToken, memberId],
  fetchPage: page => getGallery({page, token: readCell(sToken), memberid: memberId, type}),
})
