import {hashKey} from '@tanstack/react-query'
import type {ReactElement} from 'react'

import {useHasElapsed} from '@/core/hooks/useHasElapsed'
import {usePagedList} from '@/core/query/usePagedList'
import type {ProductListItem} from '@/shared/product/ProductListItem'
import {Screen} from '@/ui/layout/Screen'

import {ListingSearchBar} from '../components/ListingSearchBar'
import {ProductGrid} from '../components/ProductGrid'
import {ListingShimmer} from '../components/shimmers'
import {useBackToTop} from '../components/useBackToTop'
import type {ProductSource} from '../state/listings'

/**
 * A classic listing shows its placeholder for at least this long, so that it doesn't just flash.
 */
export const OPENING_MS = 1000

type Props = {
  source: ProductSource
  /** Scrolls with the products. */
  header: ReactElement
  /** Submitting the search field opens the search over all products. */
  submitsSearch?: boolean
}

/** The page that the classic listings share: a search field above three columns of products. */
export function ClassicListing({source, header, submitsSearch}: Props) {
  const list = usePagedList(source)
  const grid = useBackToTop<ProductListItem>(hashKey(source.key))
  const hasOpened = useHasElapsed(OPENING_MS)

  return (
    <Screen>
      <ListingSearchBar isProduct={submitsSearch} />
      {hasOpened ? <ProductGrid ref={grid} list={list} header={header} /> : <ListingShimmer />}
    </Screen>
  )
}
