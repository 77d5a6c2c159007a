/*
 * Shows the products or the reviews of a store in one grid under a shared header. The product hook
 * supplies its own list and filters, while the reviews come from the page load that the caller
 * passes in.
 */
import {useState} from 'react'

import type {Fetched} from '@/core/query/useFetched'
import {Grid} from '@/shared/listing/Grid'

import {StorePageHeader} from './StorePageHeader'
import {StoreProductSearchBar} from './StoreProductSearchBar'
import type {StorePage} from './storeProfileState'
import {storeReviewList} from './storeReviewList'
import {StoreTabs, type StoreTab} from './StoreTabs'
import {useStoreProductGrid} from './useStoreProductGrid'

type Props = {page: StorePage; load: Fetched<StorePage>}

/** One list for the whole page, so that it doesn't jump when the member changes the tab. */
export function StoreTabContent({page, load}: Props) {
  const [tab, setTab] = useState<StoreTab>('products')
  // Called on both tabs, since a hook can't be skipped; the flag tells it when to load nothing.
  const products = useStoreProductGrid(page.slug, tab === 'products')

  function chooseTab(chosen: StoreTab) {
    // Pressing the open tab again keeps the search and the filters; a real switch, in either
    // direction, resets them.
    if (chosen !== tab) products.startOver()
    setTab(chosen)
  }

  const header = (
    <>
      <StorePageHeader store={page.profile} />
      <StoreTabs selected={tab} reviewCount={page.reviews?.length} onChoose={chooseTab} />
      {tab === 'products' && (
        <StoreProductSearchBar page={page} filters={products.filters} onChange={products.narrow} />
      )}
    </>
  )
  const frame = {testID: 'storeListTI', header}

  return tab === 'products' ? (
    <Grid {...frame} {...products.grid} />
  ) : (
    <Grid {...frame} {...storeReviewList(load)} />
  )
}
