/*
 * Supplies the home's grid with the products of the chosen chip. The chip selects the query, and a
 * loading state is laid over its result for the first second after a choice. For "Pencarian
 * Terakhir", the fetch itself decides how long that state lasts.
 */
import {useEffect, useState} from 'react'

import {usePagedList, type PagedList} from '@/core/query/usePagedList'
import {useCellValue} from '@/core/state/useCell'

import type {ListedProduct} from '../api/types'
import {
  aSelectedOtherChips,
  fetchCheapestProduct,
  fetchHotProduct,
  fetchLastViewedProduct,
  fetchNewProduct,
  fetchRecommendationProduct,
  type OtherChipName,
} from '../state/home'
import type {ProductSource} from '../state/listings'

const SOURCES: Record<OtherChipName, () => ProductSource> = {
  Rekomendasi: fetchRecommendationProduct,
  Terbaru: fetchNewProduct,
  Termurah: fetchCheapestProduct,
  Terlaris: fetchHotProduct,
  'Pencarian Terakhir': fetchLastViewedProduct,
}

const OPENING_MS = 1000

/**
 * Laid over the real list, whose other members, such as `reload`, keep working. The empty
 * `fetchNextPage` stops scrolling from loading pages for rows that are hidden.
 */
const WHILE_OPENING = {
  status: 'loading',
  rows: [],
  isFetchingNextPage: false,
  nextPageFailed: false,
  fetchNextPage: () => {},
} satisfies Partial<PagedList<ListedProduct>>

/** The home's products for the chosen chip, such as "Terbaru" (newest). */
export function useOtherProducts(enabled: boolean): PagedList<ListedProduct> {
  const chip = useCellValue(aSelectedOtherChips)
  const list = usePagedList({...SOURCES[chip](), enabled})
  const [openedChip, setOpenedChip] = useState<OtherChipName>()

  useEffect(() => {
    if (!enabled) return
    const timer = setTimeout(() => setOpenedChip(chip), OPENING_MS)
    return () => {
      clearTimeout(timer)
      // Without this, leaving an opened chip and coming back within a second would skip the
      // placeholder, since `openedChip` would still name it.
      setOpenedChip(undefined)
    }
  }, [chip, enabled])

  // After a tap on a chip, a placeholder covers the list while its products are replaced.
  const isOpening =
    chip === 'Pencarian Terakhir'
      ? list.isFetching && !list.isFetchingNextPage
      : chip !== openedChip
  return isOpening ? {...list, ...WHILE_OPENING} : list
}
