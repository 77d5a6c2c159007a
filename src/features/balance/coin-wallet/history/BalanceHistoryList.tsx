/*
 * Loads the history for a filter page by page and hands it to the shared movement list. Pulling to
 * refresh, or retrying after a failure, reloads the dashboard and the rows together and puts a
 * spinner in place of the list for a second.
 */
import {useState} from 'react'

import {useDebounce} from '@/core/hooks/useDebounce'
import {useOnSight} from '@/core/hooks/useOnSight'
import {dashboardTask} from '@/core/member/tasks'
import {refetchPages} from '@/core/query/useCatchUp'
import {usePagedList} from '@/core/query/usePagedList'
import {runTask} from '@/core/tasks/runTask'
import {Empty} from '@/ui/feedback/Empty'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Spinner} from '@/ui/feedback/Spinner'

import {MovementList} from '../../history/MovementList'
import type {BalanceFilter, BalanceHistoryRow} from '../coinWalletApi'
import {fetchListBalance} from '../coinWalletState'
import {BalanceHistoryItem} from './BalanceHistoryItem'

const REFRESH_PAUSE_MS = 1000

export function BalanceHistoryList({filter}: {filter: BalanceFilter}) {
  // The filter is part of the source's key, so another tab or range is a list of its own.
  const source = fetchListBalance(filter)
  const movements = usePagedList(source)
  // A top-up is paid outside the app, so the list loads again when the member comes back.
  useOnSight(() => refetchPages(source))
  const [isPaused, setPaused] = useState(false)
  const pause = useDebounce()

  function refresh() {
    void runTask(dashboardTask)
    void movements.reload()
    setPaused(true)
    pause.schedule(() => setPaused(false), REFRESH_PAUSE_MS)
  }

  // The paging hook sits above this return, so the reload goes on while the list is unmounted.
  if (isPaused) return <Spinner />

  return (
    <MovementList
      filter={filter}
      list={{...movements, isRefreshing: movements.isFetching}}
      renderRow={renderRow}
      onRefresh={refresh}
      onEndReachedThreshold={0.5}
      empty={<Empty text="Tidak ada data koin" />}
      failed={<LoadFailure onRetry={refresh} />}
    />
  )
}

/**
 * Kept outside the component, so the function is the same on each render.
 */
const renderRow = (row: BalanceHistoryRow) => <BalanceHistoryItem row={row} />
