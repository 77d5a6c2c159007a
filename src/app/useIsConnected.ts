import {useEffect, useState} from 'react'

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
 * False from the moment the phone loses its network until the internet has been reached again.
 * A network that merely has no internet doesn't make it false: the test address may be all that is down.
 */
export function useIsConnected() {
  const [isConnected, setIsConnected] = useState(true)

  useEffect(() => {
    const report = (state: NetworkState) =>
      setIsConnected(was => state.isConnected && (was || state.isInternetReachable === true))

    network.configure(REACHABILITY)
    network.getState().then(report, () => {})
    return network.subscribe(report)
  }, [])

  return isConnected
}
