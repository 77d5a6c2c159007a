/*
 * Shows a member's shop through a chain of loads: the member's record names the store's slug, and
 * the slug leads to both the store card and the product list. Until the record arrives, neither of
 * the two is requested. A failed store load shows in the grid's header with its own retry and
 * leaves the product list in place.
 */
import {useHasElapsed} from '@/core/hooks/useHasElapsed'
import type {ScreenProps} from '@/core/navigation/routes'
import {useFetched} from '@/core/query/useFetched'
import {usePagedList} from '@/core/query/usePagedList'
import {DEFAULT_STORE_FILTERS} from '@/features/product/store/filters'
import {fetchProductStore, fetchStoreProfile} from '@/features/product/store/storeProfileState'
import {Header} from '@/shared/header/Header'
import {useMemberRecord} from '@/shared/hub/useMemberRecord'
import {Grid, GRID_MARGIN} from '@/shared/listing/Grid'
import {ProductCard} from '@/shared/product/cards'
import type {ProductListItem} from '@/shared/product/ProductListItem'
import {Empty} from '@/ui/feedback/Empty'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Shimmer} from '@/ui/feedback/Shimmer'
import {Spinner} from '@/ui/feedback/Spinner'
import {Screen} from '@/ui/layout/Screen'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {ownsStore} from './rules'
import {StoreCard} from './StoreCard'

/** The spinner stays at least this long, so that it doesn't just flash. */
const OPENING_MS = 1500
/**
 * Only the shimmer has this height; StoreCard takes its height from its content.
 */
const STORE_CARD_HEIGHT = spacings.space200

/** The store of another member with its products, or a notice that the member has no store. */
export function StoreDashboard({route}: ScreenProps<'StoreDashboard'>) {
  const {member, status, reload} = useMemberRecord(route.params?.memberId ?? '')
  const slug = member?.store_slug ?? ''
  // Hooks can't be called conditionally, so useFetched runs on each render and gets undefined
  // until there is a slug to ask for.
  const store = useFetched(slug ? fetchStoreProfile(slug) : undefined)
  // Without `enabled`, the list would be asked for with an empty slug before the record has
  // arrived.
  const products = usePagedList({
    ...fetchProductStore(slug, DEFAULT_STORE_FILTERS),
    enabled: ownsStore(member),
  })

  // This return comes after the loading hooks, so the requests already run behind the spinner. A
  // record that takes 400 ms still shows at 1500 ms; with one that takes 2000 ms, the header
  // appears first, with a spinner below it.
  if (!useHasElapsed(OPENING_MS)) {
    return (
      <Screen>
        <Spinner />
      </Screen>
    )
  }

  // ownsStore is also false while the record is loading or has failed, so the notice waits for
  // 'ready' before it says that there is no store.
  return (
    <Screen edges={['top']}>
      <Header haveArrowBack headerText="Marketplace" />
      {status === 'loading' && <Spinner />}
      {status === 'failed' && <LoadFailure onRetry={reload} />}
      {status === 'ready' && !ownsStore(member) && (
        <Empty picture="noDashboardStore" title="User ini belum memiliki toko" />
      )}
      {ownsStore(member) && (
        <Grid
          list={products}
          columns={2}
          renderItem={renderProduct}
          header={
            <View size="normal" gap={spacings.space12} paddingHorizontal={GRID_MARGIN}>
              <Title text="Store Owner of:" />
              {store.status === 'loading' && <Shimmer height={STORE_CARD_HEIGHT} />}
              {store.status === 'failed' && <LoadFailure onRetry={store.reload} />}
              {store.status === 'ready' && <StoreCard slug={slug} store={store.data} />}
              <Title text="Product List" />
            </View>
          }
          empty={{picture: 'noTransaction', text: 'Toko ini belum memiliki produk'}}
        />
      )}
    </Screen>
  )
}

/**
 * Defined outside the component, so the grid gets the same function on each render.
 */
const renderProduct = (item: ProductListItem) => <ProductCard isDashboard item={item} />

const Title = ({text}: {text: string}) => (
  <Text role="heading" type="fs18fw700White">
    {text}
  </Text>
)
