import NetInfo from '@react-native-community/netinfo'
import type {NetInfoState} from '@react-native-community/netinfo'

import type {Network, NetworkState} from './contract'

const toState = ({isConnected, isInternetReachable}: NetInfoState): NetworkState => ({
  // A connection that is not known yet is no reason to call the phone offline.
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
      // Android's own verdict would replace the test above.
      useNativeReachability: false,
    }),
  getState: async () => toState(await NetInfo.fetch()),
  subscribe: listener => NetInfo.addEventListener(state => listener(toState(state))),
}
