/*
 * Puts the revamped dashboard together from its header and cards. `useStoreDashboard` supplies two
 * separate reads, the store and its figures, and each card receives just the values it needs. One
 * `reload` repeats both reads and serves the pull gesture as well as the retry button.
 */
import {ScrollView, StyleSheet} from 'react-native'

import {Header} from '@/shared/header/Header'
import {HelpCenterFab} from '@/shared/help/HelpCenterFab'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Screen} from '@/ui/layout/Screen'
import {PullToRefresh} from '@/ui/list/PullToRefresh'
import {useBriefPull} from '@/ui/list/useBriefPull'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {useStoreDashboard} from '../useStoreDashboard'
import {ManageProductsCard, StoreFeaturesCard, StoreOthersCard} from './menuCards'
import {SalesCard} from './SalesCard'
import {ShareStoreButton} from './ShareStoreButton'
import {StoreDashboardHeader} from './StoreDashboardHeader'

/** The seller's home while `REVAMP_STORE` is on. */
export function StoreDashboardRevamp() {
  // `store.data` and `figures.data` arrive independently, so every value taken from them may be
  // undefined while the rest is already there. `hasFailed` is true when either read failed. The
  // failure notice then appears above the cards and does not replace them, so the menus stay
  // usable and the part that did load stays visible.
  const {store, figures, name, slug, hasFailed, reload} = useStoreDashboard()
  // Pulling runs the same `reload`, and the result is spread into `PullToRefresh` as its props.
  const pull = useBriefPull(reload)

  return (
    <Screen>
      <Header
        haveArrowBack
        headerText="Dashboard Toko"
        icons={<ShareStoreButton name={store.data?.member_store_name} slug={slug} />}
      />
      <ScrollView
        showsVerticalScrollIndicator={false}
        refreshControl={<PullToRefresh {...pull} />}
        contentContainerStyle={styles.content}
      >
        <StoreDashboardHeader name={name} store={store.data} rating={figures.data?.rating} />
        {hasFailed ? <LoadFailure onRetry={reload} /> : <View size="normal" />}
        <SalesCard newOrders={figures.data?.pesanan_baru} />
        <ManageProductsCard runningOut={figures.data?.produk_habis} />
        <StoreOthersCard balance={store.data?.member_store_saldo} slug={slug} />
        <StoreFeaturesCard />
      </ScrollView>
      <HelpCenterFab customBottom={spacings.space72} />
    </Screen>
  )
}

/**
 * Leaves room under the last card at the end of the scroll.
 */
const styles = StyleSheet.create({content: {paddingBottom: spacings.space40}})
