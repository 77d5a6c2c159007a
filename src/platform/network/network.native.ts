import NetInfo from '@react-native-community/netinfo'
import type {NetInfoState} from '@react-native-community/netinfo'

import type {Network, NetworkState} from './contract'

const toState = ({isConnected, isInternetReachable}: NetInfoState): NetworkState => ({
  // Null means "not known yet", which doesn't count as offline.
  isConnected: isConnected ?? true,
  isInternetReachable,
})

export const network: Network = {
  configure: ({url, reachableIntervalMs, unreachableIntervalMs, timeLimitMs}) =>
    NetInfo.configure({
      reachabilityUrl: url,
      reachabilityMethod: 'GET',
      reachabilityTest: async response => response.status === 200,
      reachabilityLongTimeout: reachableIntervalMs,
      reachabilityShortTimeout: unreachableIntervalMs,
      reachabilityRequestTimeout: timeLimitMs,
      // With `true`, Android's own check of the internet would replace the requests that are set up
      // above.
      useNativeReachability: false,
    }),
  getState: async () => toState(await NetInfo.fetch()),
  subscribe: listener => NetInfo.addEventListener(state => listener(toState(state))),
}
