/*
 * Shows the balance history under a row of tabs and a date bar. The chosen tab and the date range
 * together form the filter of the list, so changing either one asks for other rows. The tab lives
 * in a shared cell, while the range comes from its own hook.
 */
import {useLayoutEffect} from 'react'

import {useMountEffect} from '@/core/hooks/useMountEffect'
import {dashboardTask} from '@/core/member/tasks'
import type {ScreenProps} from '@/core/navigation/routes'
import {useCell} from '@/core/state/useCell'
import {runTask} from '@/core/tasks/runTask'
import {Screen} from '@/ui/layout/Screen'
import {TopTabs} from '@/ui/tabs/TopTabs'

import {BalanceDateBar} from '../../history/BalanceDateBar'
import {useBalanceRange} from '../../history/useBalanceRange'
import {aSelectedStatusBalance} from '../coinWalletState'
import {TopUpButton} from '../top-up/TopUpButton'
import {BalanceHistoryList} from './BalanceHistoryList'

/**
 * The ids are sent to the server as `sorter`, and `all` must stay among them because the cell
 * starts with it.
 */
const KINDS = [
  {id: 'all', name: 'Semua'},
  {id: 'pending', name: 'Menunggu Pembayaran'},
  {id: 'transaksi', name: 'Transaksi'},
  {id: 'topup', name: 'Dana Masuk'},
  {id: 'withdraw', name: 'Dana Keluar'},
]

/** The history of the member's own balance, which the app calls "Do Zevi". */
export function Balance({navigation}: ScreenProps<'Balance'>) {
  const [sorter, setSorter] = useCell(aSelectedStatusBalance)
  const {range, choose} = useBalanceRange()
  useMountEffect(() => runTask(dashboardTask))
  // A layout effect puts the top-up button in the header before the screen is painted, so it does
  // not pop in.
  useLayoutEffect(() => navigation.setOptions({headerRight: () => <TopUpButton />}), [navigation])

  return (
    <Screen edges={['bottom']}>
      <TopTabs look="plain" tabs={KINDS} selectedId={sorter} onPress={setSorter} />
      <BalanceDateBar range={range} onApply={choose} />
      <BalanceHistoryList filter={{sorter, ...range}} />
    </Screen>
  )
}
