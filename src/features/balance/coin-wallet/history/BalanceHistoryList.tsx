import {useState} from 'react'

import {useDebounce} from '@/core/hooks/useDebounce'
import {dashboardTask} from '@/core/member/tasks'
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
  const movements = usePagedList(fetchListBalance(filter))
  const [isPaused, setPaused] = useState(false)
  const pause = useDebounce()

  function refresh() {
    void runTask(dashboardTask)
    void movements.reload()
    setPaused(true)
    pause.schedule(() => setPaused(false), REFRESH_PAUSE_MS)
  }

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

const renderRow = (row: BalanceHistoryRow) => <BalanceHistoryItem row={row} />
