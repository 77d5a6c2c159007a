/*
 * Draws the home as one long list, so that sections and products scroll together. `useHomeList`
 * supplies the rows, and `renderRow` picks a component by the kind of each row. `others` holds the
 * state of the product grid, which is needed when that grid has no products to draw. The scroll
 * events go to the caller, and the `aScrollToTopHome` trigger moves the list back to its start.
 */
import type {FlashListRef} from '@shopify/flash-list'
import {useRef} from 'react'

import {requestMissingProfile} from '@/core/member/tasks'
import {retryFailedRequests} from '@/core/query/queryClient'
import {useTrigger} from '@/core/state/useTrigger'
import {runTask} from '@/core/tasks/runTask'
import {fetchCounter} from '@/shared/notifications/counters'
import {Empty} from '@/ui/feedback/Empty'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {ListView} from '@/ui/list/ListView'
import {spacings} from '@/ui/theme/metrics'

import {aScrollToTopHome} from '../state/home'
import {BannerCarousel} from './components/BannerCarousel'
import {HomeSection} from './components/HomeSection'
import {HomeSectionsShimmer} from './components/HomeSectionsShimmer'
import {NoOtherProducts, ProductPair} from './components/otherProducts'
import type {HomeRow} from './rules'
import {useHomeList} from './useHomeList'
import type {OnScroll} from './useScrollOffset'

/**
 * Lives outside the component, so that the list gets the same object at each render.
 */
const FIRST_SCREENFUL = {initialDrawBatchSize: 3}

/** The home's banners, the sections that the server sends, and a grid of products at the end. */
export function ExploreSections({onScroll}: {onScroll?: OnScroll}) {
  const {list, others} = useHomeList()
  const listView = useScrollToTopRequest()

  /** The banners load again only if they have failed. */
  function refresh() {
    // Neither load is awaited: `refresh` returns at once, and the list shows progress through its
    // own state.
    void list.reload()
    retry()
  }

  // A row of kind 'noProducts' retries with `others.reload`, which belongs to the product grid,
  // and not with `retry`, which the failure panel of the whole list uses.
  function renderRow(row: HomeRow) {
    switch (row.kind) {
      case 'section':
        return <HomeSection section={row.section} fetched={row.fetched} />
      case 'productPair':
        return <ProductPair products={row.products} />
      case 'noProducts':
        return <NoOtherProducts status={others.status} onRetry={others.reload} />
    }
  }

  return (
    <ListView
      ref={listView}
      testID="homeListTI"
      list={list}
      renderItem={renderRow}
      keyExtractor={keyOf}
      getItemType={typeOf}
      overrideProps={FIRST_SCREENFUL}
      drawDistance={spacings.space250}
      header={<BannerCarousel />}
      loading={<HomeSectionsShimmer />}
      empty={<Empty picture="variationNoData" title="Tidak ada data" />}
      failed={<LoadFailure onRetry={retry} />}
      onRefresh={refresh}
      onScroll={onScroll}
      contentContainerStyle={content}
    />
  )
}

/** Repeats all loads that have failed. */
function retry() {
  requestMissingProfile()
  void runTask(fetchCounter)
  void retryFailedRequests()
}

/**
 * The key must differ between rows, since the list tells them apart by it when the rows change.
 */
const keyOf = (row: HomeRow) => row.key

/** With a type of its own, a section never takes over the scroll position of another one. */
const typeOf = (row: HomeRow) => (row.kind === 'section' ? row.key : row.kind)

/**
 * The trigger reads the ref when it fires, not when it is set up. While no list is mounted the ref
 * is null, and the request does nothing.
 */
function useScrollToTopRequest() {
  const listView = useRef<FlashListRef<HomeRow>>(null)
  useTrigger(aScrollToTopHome, () => listView.current?.scrollToOffset({offset: 0, animated: true}))
  return listView
}

const content = {paddingBottom: spacings.space80}
