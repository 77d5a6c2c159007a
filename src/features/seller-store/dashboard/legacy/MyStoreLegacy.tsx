/*
 * Composes the legacy dashboard from the store's record, its figures and the standing of two
 * labels. The data is loaded here and handed down, so the parts below the page mostly just display
 * it. One flag decides between a full-page spinner and the content, and it follows the fetching
 * state only for loads that the page itself asked for. A failed load keeps the page up, with a
 * retry above whatever is still known.
 */
import {useState} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {goBack} from '@/core/navigation/openRoute'
import {useFetched} from '@/core/query/useFetched'
import {HelpCenterFab} from '@/shared/help/HelpCenterFab'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Spinner} from '@/ui/feedback/Spinner'
import {Screen} from '@/ui/layout/Screen'
import {PullToRefresh} from '@/ui/list/PullToRefresh'
import {PageHeader} from '@/ui/navigation/PageHeader'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {fetchLabelStanding} from '../../labels/labelState'
import {openStoreOrders, ORDER_TAB} from '../actions'
import {FirstPinSteps} from '../FirstPinSteps'
import {useStoreDashboard} from '../useStoreDashboard'
import {useOpenWithdrawal} from '../useOpenWithdrawal'
import {IncomeBox} from './IncomeBox'
import {OrderStatusCounters, StoreMenuCountItem} from './orderCounters'
import {StoreFeatureBanners} from './StoreFeatureBanners'
import {StoreMenu} from './StoreMenu'
import {StoreProductSummary} from './StoreProductSummary'
import {StoreRow} from './StoreRow'

/**
 * A string, compared strictly: a numeric 3 would count as a label that the store lacks.
 */
const LABEL_ACTIVE = '3'

/** The seller's home while `REVAMP_STORE` is off. */
export function MyStoreLegacy() {
  const {store, figures, name, isFetching, hasFailed, reload} = useStoreDashboard()
  const showInstant = useLacksLabel('instant')
  const showKilat = useLacksLabel('kilat')
  // The menu starts the withdrawal and `FirstPinSteps` shows its PIN steps, so both must get the
  // result of this one call.
  const withdrawal = useOpenWithdrawal()

  // Only the first load and a pull-to-refresh show the spinner. Other reloads keep the scroll
  // position.
  const [isLoading, setLoading] = useState(true)
  // Sets state during render, so React renders again before it shows the spinner once more. The
  // `isLoading` check is what ends this, as without it each render would ask for another.
  if (isLoading && !isFetching) setLoading(false)

  // Relies on `reload` having set `isFetching` by the next render. Otherwise the line above would
  // drop the spinner at once.
  function refresh() {
    reload()
    setLoading(true)
  }

  // Undefined after a failed load, so that the page shows no outdated income, new orders or link.
  const latestStore = store.hasFailed ? undefined : store.data
  const latestFigures = figures.hasFailed ? undefined : figures.data

  // The counters, the stars and the product summary read `figures.data` directly and so keep their
  // last values after a failure. The PIN steps stand outside the loading switch, so a refresh does
  // not unmount them halfway. The pull control itself never spins, because the page's spinner
  // replaces the whole list.
  return (
    <Screen>
      <PageHeader title="Toko Saya" onBack={goBack} />
      {isLoading ? (
        <Spinner color={colors.primaryPurple} />
      ) : (
        <ScrollView
          showsVerticalScrollIndicator={false}
          refreshControl={<PullToRefresh refreshing={false} onRefresh={refresh} />}
          contentContainerStyle={styles.content}
        >
          <View style={styles.cards}>
            <StoreRow name={name} store={latestStore} rating={figures.data?.rating} />
            {hasFailed && <LoadFailure onRetry={refresh} />}
            <StoreFeatureBanners showInstant={showInstant} showKilat={showKilat} />
            <IncomeBox income={latestFigures?.pendapatan_all} />
            <StoreMenuCountItem
              text="Pesanan Baru"
              img={images.iconCart}
              notif={latestFigures?.pesanan_baru}
              onPress={() => openStoreOrders(ORDER_TAB.toProcess)}
            />
            <OrderStatusCounters figures={figures.data} onPress={openStoreOrders} />
          </View>
          <StoreProductSummary figures={figures.data} />
          <StoreMenu onWithdraw={withdrawal.enter} />
        </ScrollView>
      )}
      <HelpCenterFab customBottom={spacings.space72} />
      <FirstPinSteps entry={withdrawal} />
    </Screen>
  )
}

/** Also false until the label's status has loaded. */
function useLacksLabel(label: 'instant' | 'kilat') {
  const {status, data} = useFetched(fetchLabelStanding(label))
  // A failed load is not `ready` either, so no banner appears while the standing is unknown.
  return status === 'ready' && data?.status !== LABEL_ACTIVE
}

const styles = StyleSheet.create({
  content: {paddingBottom: spacings.space40},
  cards: {
    gap: spacings.space16,
    paddingHorizontal: spacings.space20,
    paddingBottom: spacings.space20,
  },
})
