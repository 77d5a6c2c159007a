/*
 * Shows the member's orders under the current filter and decides when they load again. The filter
 * cell picks the paged list to show, so a change made in the filter bar arrives here without
 * props. Changed orders and a return to the app call `refetchTransactions`, which leaves the rows
 * in place, while a pull or a retry calls `refresh`, which puts a spinner there for a moment.
 */
import {useEffect, useState} from 'react'
import {StyleSheet} from 'react-native'

import {useDebounce} from '@/core/hooks/useDebounce'
import {useIsOnScreen} from '@/core/hooks/useIsOnScreen'
import {useOnForeground} from '@/core/hooks/useOnForeground'
import {useTranslator} from '@/core/i18n/translator'
import {usePagedList} from '@/core/query/usePagedList'
import {resetCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {Empty} from '@/ui/feedback/Empty'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Spinner} from '@/ui/feedback/Spinner'
import {ListView} from '@/ui/list/ListView'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {aRefetchTransaction} from '../state'
import {useOnOrdersChanged} from '../useOnOrdersChanged'
import type {TransactionHistoryItem} from './api'
import {TransactionListItem} from './TransactionListItem'
import {
  fetchListTransaction,
  refetchTransactions,
  reloadTransactions,
  sHistoryFilter,
} from './transactionListState'

/**
 * The spinner stays for this fixed time, whether the reload takes 200 ms or 3 s.
 */
const REFRESH_PAUSE_MS = 1000

export function TransactionList() {
  const translate = useTranslator()
  const filter = useCellValue(sHistoryFilter)
  const orders = usePagedList(fetchListTransaction(filter))
  const [isRefreshing, setRefreshing] = useState(false)
  const pause = useDebounce()
  useOnOrdersChanged(refetchTransactions)
  // After an order has changed, `aRefetchTransaction` makes the list load again at each return to
  // it. Closing the list ends that.
  useEffect(() => () => resetCell(aRefetchTransaction), [])
  // Loads again after a return from another app, where an order may have been paid.
  const isOnScreen = useIsOnScreen()
  useOnForeground(() => isOnScreen && refetchTransactions())

  // Also serves as the retry after a failed load.
  function refresh() {
    void reloadTransactions()
    setRefreshing(true)
    pause.schedule(() => setRefreshing(false), REFRESH_PAUSE_MS)
  }

  // This return must stay below the hooks, since React needs the same hooks in the same order on
  // each render. It also unmounts the list, which therefore starts at its top after a refresh.
  if (isRefreshing) return <Spinner />

  // A first load has the status 'loading' and shows the `loading` spinner, so it is kept out of
  // `isRefreshing`.
  return (
    <ListView
      // With another filter, the list begins at its top.
      key={JSON.stringify(filter)}
      testID="transactionListTI"
      list={{...orders, isRefreshing: orders.isFetching && orders.status !== 'loading'}}
      renderItem={renderOrder}
      keyExtractor={keyOf}
      onRefresh={refresh}
      onEndReachedThreshold={0.5}
      loading={<Spinner />}
      empty={<Empty text={translate('transaction_history.no_data')} />}
      failed={<LoadFailure onRetry={refresh} />}
      contentContainerStyle={styles.content}
    />
  )
}

/**
 * The index keeps keys distinct when an id is repeated or empty: two rows with an empty id get
 * "-0" and "-1".
 */
const keyOf = (item: TransactionHistoryItem, index: number) => `${item.id_transaksi}-${index}`

/**
 * Defined outside the component, so the list gets the same function on each render.
 */
const renderOrder = (item: TransactionHistoryItem) => (
  <View marginBottom={spacings.space12}>
    <TransactionListItem item={item} />
  </View>
)

const styles = StyleSheet.create({content: {paddingHorizontal: spacings.space20}})
