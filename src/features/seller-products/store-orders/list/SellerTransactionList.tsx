/*
 * Draws the tabs, search bar and paged rows of a store's orders, and turns the seller's choices
 * into the filter that the server gets. The tab lives in a shared cell, while the typed text and
 * the applied filter are local state, so typing alone requests nothing. Choices go through
 * `apply`, which also takes over the typed text, or through `askAgain` when a search or date
 * choice would leave the filter as it is. An order push and a return to the app both report to
 * `useReloadAtTop`.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {dateNow, toDate} from '@/core/format/dates'
import {useNow} from '@/core/hooks/useNow'
import {useOnForeground} from '@/core/hooks/useOnForeground'
import {usePagedList} from '@/core/query/usePagedList'
import {useCell} from '@/core/state/useCell'
import {useOnOrderPush} from '@/features/orders/useOnOrdersChanged'
import {Empty} from '@/ui/feedback/Empty'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Spinner} from '@/ui/feedback/Spinner'
import {ListView} from '@/ui/list/ListView'
import {useReloadAtTop} from '@/ui/list/useReloadAtTop'
import {TopTabs} from '@/ui/tabs/TopTabs'
import {percentOfWidth, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {aSelectedCategoryTransactionData, defaultCategories} from '../orderTabs'
import {SellerTransactionItem} from './SellerTransactionItem'
import type {SellerOrderFilter, SellerTransactionRow} from './sellerTransactionListApi'
import {fetchSellerTransactions, reloadSellerTransactions} from './sellerTransactionListState'
import {SellerTransactionSearchBar} from './SellerTransactionSearchBar'

/**
 * The id is the index as a string, so `Number(id)` gives back the value that the cell holds.
 */
const TABS = defaultCategories.map(({name}, index) => ({id: String(index), name}))

/**
 * A null `enddate` means that dates were applied without an end, which stands for today. Undefined
 * means that no end was applied, and none is sent.
 */
type AppliedFilter = Omit<SellerOrderFilter, 'enddate'> & {enddate?: string | null}

export function SellerTransactionList({edition}: {edition: number}) {
  const [tab, setTab] = useCell(aSelectedCategoryTransactionData)
  const [typed, setTyped] = useState<string>()
  const [applied, setApplied] = useState<AppliedFilter>({})
  const today = useNow(() => toDate(dateNow()))
  // The rows that stay on screen until a search is answered.
  const [rowsMeanwhile, setRowsMeanwhile] = useState<SellerTransactionRow[]>([])
  // With nothing applied on tab 1, only `status` is set. After a date reset on tab 0, `status` and
  // `startdate` are undefined and `enddate` is today.
  const filter: SellerOrderFilter = {
    ...applied,
    enddate: applied.enddate === null ? today : applied.enddate,
    status: defaultCategories[tab]?.status,
  }
  const orders = usePagedList(fetchSellerTransactions(edition, filter))
  const keepsRows = orders.status === 'loading' && rowsMeanwhile.length > 0

  const {tellNews, listProps: followed} =
    useReloadAtTop<SellerTransactionRow>(reloadSellerTransactions)
  useOnOrderPush(tellNews)
  // A seller who has refused notifications learns of a new order only by returning to the app.
  useOnForeground(tellNews)

  /** Applies `change` and the text in the search field, even if that text was not submitted. */
  function apply(change: AppliedFilter, rowsToKeep: SellerTransactionRow[] = []) {
    // `change` is spread after `applied`, so an undefined `startdate` in it clears the earlier
    // one.
    setApplied({...applied, ...change, search: typed})
    setRowsMeanwhile(rowsToKeep)
  }

  function chooseTab(id: string) {
    if (Number(id) === tab) return
    apply({})
    setTab(Number(id))
  }

  function askAgain() {
    if (!orders.isFetching) reloadSellerTransactions()
  }

  // The same text gives the same filter and therefore the same query key, so only an explicit
  // reload asks the server again.
  const search = () => (typed === applied.search ? askAgain() : apply({}, orders.rows))

  function chooseDates(start: string | null, end: string | null) {
    const dates = {startdate: start ?? undefined, enddate: end}
    const areApplied = dates.startdate === applied.startdate && dates.enddate === applied.enddate
    if (areApplied && typed === applied.search) askAgain()
    else apply(dates)
  }

  return (
    <>
      <TopTabs
        look="plain"
        tabs={TABS}
        tabWidth={percentOfWidth(28)}
        selectedId={String(tab)}
        onPress={chooseTab}
      />
      <SellerTransactionSearchBar
        text={typed ?? ''}
        hasDates={applied.startdate !== undefined}
        onChangeText={setTyped}
        onSearch={search}
        onDates={chooseDates}
      />
      <ListView
        {...followed}
        // Another filter starts the list at its top.
        key={JSON.stringify(filter)}
        testID="sellerTransactionListTI"
        list={keepsRows ? {...orders, rows: rowsMeanwhile} : orders}
        header={keepsRows ? <Spinner /> : null}
        renderItem={renderOrder}
        ItemSeparatorComponent={Gap}
        onEndReachedThreshold={0.1}
        empty={<Empty picture="emptySearchProduct" text="Belum ada pesanan" />}
        failed={<LoadFailure onRetry={reloadSellerTransactions} />}
        contentContainerStyle={styles.rows}
      />
    </>
  )
}

/**
 * Defined outside the component, like `Gap`, so that the list gets the same function on each
 * render.
 */
const renderOrder = (item: SellerTransactionRow) => <SellerTransactionItem item={item} />

const Gap = () => <View height={spacings.space12} />

const styles = StyleSheet.create({
  rows: {paddingHorizontal: spacings.space16, paddingBottom: spacings.space24},
})
