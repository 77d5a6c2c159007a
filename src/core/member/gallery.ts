import type {PagedListSource} from '../query/usePagedList'
import {readCell} from '../state/cells'
import {getGallery} from './api'
import {sToken} from './cells'
import type {GalleryItem, GalleryType} from './types'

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
