/*
 * Shows the movements of a store's balance, filtered by kind and by days. The chosen tab and the
 * range form one filter, which selects the paged source and also tells the list when to return to
 * its top. A change of either therefore loads other rows without an explicit call. Reloads of
 * unchanged rows come from the screen coming into view or from a pull.
 */
import {useState} from 'react'

import {useOnSight} from '@/core/hooks/useOnSight'
import {refetchPages} from '@/core/query/useCatchUp'
import {usePagedList} from '@/core/query/usePagedList'
import {Empty} from '@/ui/feedback/Empty'
import {Spinner} from '@/ui/feedback/Spinner'
import {Screen} from '@/ui/layout/Screen'
import {TopTabs} from '@/ui/tabs/TopTabs'
import {colors} from '@/ui/theme/colors'

import {BalanceDateBar} from '../history/BalanceDateBar'
import {MovementList} from '../history/MovementList'
import {lastWeek, rangeText} from '../history/range'
import {useBalanceRange} from '../history/useBalanceRange'
import {StoreBalanceHistoryItem} from './StoreBalanceHistoryItem'
import {fetchListStoreBalance, type StoreBalanceRow} from './storeBalanceHistoryState'

/**
 * The ids go to the server as `sorter`, so they are not free to change like the names.
 */
const defaultCategories = [
  {id: 'all', name: 'Semua'},
  {id: 'paid', name: 'Dana Masuk'},
  {id: 'withdraw', name: 'Dana Keluar'},
]

export function SellerBalanceHistory() {
  const [sorter, setSorter] = useState('all')
  const {range, choose} = useBalanceRange()
  const filter = {sorter, ...range}
  const source = fetchListStoreBalance(filter)
  const movements = usePagedList(source)
  // Buyers and admins change the balance too, so the list reloads whenever it comes into view.
  useOnSight(() => refetchPages(source))

  // On the first page a pull drops the chosen days. If that changes the range, the new filter
  // loads by itself, and a reload here would fetch the old days. On later pages the range stays
  // and the list is reloaded.
  function refresh() {
    const isOnFirstPage = movements.pages.length <= 1
    if (isOnFirstPage) choose(undefined)
    // The list loads by itself when its days change. If they stay the same, it is reloaded here.
    if (!isOnFirstPage || rangeText(range) === rangeText(lastWeek())) void movements.reload()
  }

  return (
    <Screen edges={['bottom']}>
      <TopTabs look="plain" tabs={defaultCategories} selectedId={sorter} onPress={setSorter} />
      <BalanceDateBar range={range} onApply={choose} />
      <MovementList
        filter={filter}
        list={movements}
        renderRow={renderRow}
        onRefresh={refresh}
        onEndReachedThreshold={0.1}
        loading={<Spinner color={colors.primaryPurple} />}
        loadingMore={<Spinner color={colors.primaryPurple} />}
        empty={<Empty picture="emptyChatModeration" text="Tidak ditemukan riwayat saldo toko" />}
      />
    </Screen>
  )
}

const renderRow = (row: StoreBalanceRow) => <StoreBalanceHistoryItem data={row} />
