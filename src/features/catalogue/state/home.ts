import {sToken} from '@/core/member/cells'
import {preloadFetched, type FetchSource} from '@/core/query/useFetched'
import {preloadList, usePagedList, type PagedListSource} from '@/core/query/usePagedList'
import {cell, readCell, writeCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import type {ImageKey} from '@/ui/theme/images'

import {
  getBanner,
  getCategory,
  getCheapestProduct,
  getHotProduct,
  getLastViewedProduct,
  getNewProduct,
  getRecommendationProduct,
  getSectionParam,
} from '../api/homeApi'
import type {CategoryRecord, Flag, HomeBannerItem, MarketplaceSection} from '../api/types'
import {DEFAULT_FILTERS, generateParamFilter} from '../rules'
import {aFilterPrice, aSelecterFilterCategory} from './filters'
import {fetchAllProduct, type ProductSource} from './listings'

/** Set to true to scroll the home to its top. The home then sets it back to false. */
export const aScrollToTopHome = cell('aScrollToTopHome', false)

/** @offered Unused for now: no screen draws these chips. */
export const homeChips: {name: string; iconOn: ImageKey; iconOff: ImageKey}[] = [
  {name: 'Explore', iconOn: 'iconHomeChipsOn', iconOff: 'iconHomeChipsOff'},
  {name: 'Kategori', iconOn: 'iconCategoryChipsOn', iconOff: 'iconCategoryChipsOff'},
  {name: 'Voucher', iconOn: 'iconVoucherChipsOn', iconOff: 'iconVoucherChipsOff'},
  {name: 'Promo', iconOn: 'iconDiscountChipsOn', iconOff: 'iconDiscountChipsOff'},
]

export const otherChips = [
  'Rekomendasi',
  'Terbaru',
  'Termurah',
  'Terlaris',
  'Pencarian Terakhir',
] as const

export type OtherChipName = (typeof otherChips)[number]

export const aSelectedHomeChips = cell('SelectedHomeChips', 'Explore')
export const aSelectedOtherChips = cell<OtherChipName>('SelectedOtherChips', 'Rekomendasi')

/** For this long, the home uses what `preloadHome` has loaded, without requesting it again. */
const PRELOADED_FOR_MS = 10_000

export const fetchBanner = (): FetchSource<HomeBannerItem[]> => ({
  key: ['fetchBanner'],
  fetch: getBanner,
  freshForMs: PRELOADED_FOR_MS,
})

/** The categories that `fetchCategory` loaded last. An empty or failed answer changes nothing. */
export const aCategoriesData = cell<CategoryRecord[] | null>('categoriesData', null)

export const fetchCategory = (): FetchSource<CategoryRecord[]> => ({
  key: ['fetchCategory'],
  async fetch() {
    const answer = await getCategory()
    if (answer?.data?.length) writeCell(aCategoriesData, answer.data)
    return answer
  },
})

export const fetchListSection = (): PagedListSource<MarketplaceSection> => ({
  key: ['fetchListSection'],
  fetchPage: getSectionParam,
  freshForMs: PRELOADED_FOR_MS,
})

const rail = (identifier: string, fetchPage: ProductSource['fetchPage']) => (): ProductSource => ({
  key: [identifier],
  fetchPage,
})

export const fetchRecommendationProduct = rail(
  'fetchRecommendationProduct',
  getRecommendationProduct,
)
export const fetchNewProduct = rail('fetchNewProduct', getNewProduct)
export const fetchHotProduct = rail('fetchHotProduct', getHotProduct)
export const fetchCheapestProduct = rail('fetchCheapestProduct', getCheapestProduct)

export const fetchLastViewedProduct = (): ProductSource => ({
  key: ['fetchLastViewedProduct', sToken],
  async fetchPage(page) {
    const token = readCell(sToken)
    const answer = await getLastViewedProduct(page, token)
    // The server may keep no viewed products for guests and refuse their request. That counts as an
    // empty list.
    return !token && answer?.errorStatus === 401 ? {status: true, data: []} : answer
  },
})

/** The products of the home's Instant or Proses Kilat section. */
export function useProductInstantKilat({isInstant, isKilat}: {isInstant: Flag; isKilat: Flag}) {
  const sort = useCellValue(aSelecterFilterCategory)
  const price = useCellValue(aFilterPrice)
  const filters = {...DEFAULT_FILTERS, sort, price, instant: isInstant, kilat: isKilat}
  return usePagedList(fetchAllProduct(generateParamFilter(filters)))
}

/** Loads what the home shows first, while the app is still starting. */
export const preloadHome = () =>
  Promise.all([preloadList(fetchListSection()), preloadFetched(fetchBanner())])
