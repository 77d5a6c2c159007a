/*
 * Turns the gallery request into a source for usePagedList and lets other code reload all
 * galleries of one kind through the identifier that begins each key.
 */
import {sToken} from '@/core/member/cells'
import {reloadReads} from '@/core/query/queryClient'
import type {PagedListSource} from '@/core/query/usePagedList'
import {readCell} from '@/core/state/cells'

import {getGallery, type GalleryItem, type GalleryType} from './api'

const identifierOf = (type: GalleryType) => `fetchGallery-${type}`

export const reloadGallery = (type: GalleryType) => void reloadReads(identifierOf(type))

export const fetchListGallery = ({
  type,
  memberId,
}: {
  type: GalleryType
  memberId: string
}): PagedListSource<GalleryItem> => ({
  key: [identifierOf(type), sToken, memberId],
  // The token is read at each fetch, not when the source is built.
  fetchPage: page => getGallery({page, token: readCell(sToken), memberid: memberId, type}),
})
