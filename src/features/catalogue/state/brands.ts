/*
 * Builds the sources from which brand lists and brand banners are loaded, and the task that posts
 * the id of a clicked banner. A source pairs a key with a fetching function. The values that
 * choose the content are in the key, so another slug or search text makes another list.
 */
import type {Answer} from '@/core/api/envelope'
import {sToken} from '@/core/member/cells'
import type {FetchSource} from '@/core/query/useFetched'
import type {PagedListSource} from '@/core/query/usePagedList'
import {readCell} from '@/core/state/cells'
import type {Task} from '@/core/tasks/runTask'

import {getBannerByBrand, getCategoryList, postClickBanner} from '../api/catalogueApi'
import {getSectionDetail} from '../api/homeApi'
import type {BrandBanner, BrandRecord} from '../api/types'

export type BrandSource = PagedListSource<BrandRecord>

/** The brands of a category. */
export const fetchCategoryList = ({categoryId}: {categoryId: string}): BrandSource => ({
  key: ['fetchCategoryList', categoryId],
  fetchPage: () => getCategoryList(categoryId),
  // `getCategoryList` is given no page number, so asking for a second page would send the same
  // request again.
  isLastPage: () => true,
})

/** The brands of a home section. */
export const fetchListSectionDetail = (slug: string, search: string): BrandSource => ({
  key: ['fetchListSectionDetail', slug, search],
  fetchPage: page => getSectionDetail(page, slug, search),
})

export const fetchBannerByBrand = (brandId = ''): FetchSource<BrandBanner[]> => ({
  key: ['fetchBannerByBrand', brandId],
  // The token is read when the request is sent, so a source built earlier still uses the current
  // one.
  fetch: () => getBannerByBrand(brandId, readCell(sToken)),
  // The brand's page and the banner carousel of each of its tabs share one request.
  freshForMs: 60_000,
})

export const postBannerClickedTask: Task<[bannerId: string], Answer> =
  ({snapshot}) =>
  bannerId =>
    postClickBanner(bannerId, snapshot(sToken))
