import {useState} from 'react'

import {delay} from '@/core/timing'

const INDICATOR_MS = 500

/** The props of a `PullToRefresh` whose spinner soon disappears, even if the loads take longer. */
export function useBriefPull(reload: () => void) {
  const [refreshing, setRefreshing] = useState(false)

  async function onRefresh() {
    setRefreshing(true)
    reload()
    await delay(INDICATOR_MS)
    setRefreshing(false)
  }

  return {refreshing, onRefresh}
}
