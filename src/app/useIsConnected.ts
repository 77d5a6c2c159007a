import {useEffect, useState} from 'react'

import {apiClient, onApiAnswer} from '@/core/api/clients'
import {STORE_COUNTER_NOTIFICATION} from '@/core/api/endpoints'
import type {NetworkState} from '@/platform/network/contract'
import {network} from '@/platform/network/network'
import {settings} from '@/platform/settings'

const REACHABILITY = {
  url: settings.reachabilityUrl,
  reachableIntervalMs: 30_000,
  unreachableIntervalMs: 5_000,
  timeLimitMs: 15_000,
}

/**
 * After a lost connection: "returning" while `REACHABILITY.url` is being tested, "doubted" if that
 * test fails.
 */
type Connection = 'online' | 'lost' | 'returning' | 'doubted'

function nextConnection(
  was: Connection,
  {isConnected, isInternetReachable}: NetworkState,
): Connection {
  if (!isConnected) return 'lost'
  if (was === 'online' || isInternetReachable) return 'online'
  return isInternetReachable === null ? 'returning' : 'doubted'
}

/** Any answer proves the connection, even a refusal. */
const pingApi = () => void apiClient.request({path: STORE_COUNTER_NOTIFICATION}).catch(() => {})

/**
 * Only a lost network makes this false. It then stays false until `REACHABILITY.url` or the API has
 * answered.
 */
export function useIsConnected() {
  const [connection, setConnection] = useState<Connection>('online')

  useEffect(() => {
    const report = (state: NetworkState) => setConnection(was => nextConnection(was, state))

    network.configure(REACHABILITY)
    network.getState().then(report, () => {})
    return network.subscribe(report)
  }, [])

  // Any answer of the API proves the connection, except one that arrives after the network was
  // lost.
  useEffect(() => onApiAnswer(() => setConnection(was => (was === 'lost' ? was : 'online'))), [])

  useEffect(() => {
    if (connection !== 'doubted') return
    pingApi()
    const timer = setInterval(pingApi, REACHABILITY.unreachableIntervalMs)
    return () => clearInterval(timer)
  }, [connection])

  return connection === 'online'
}
