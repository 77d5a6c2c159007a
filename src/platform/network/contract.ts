import type {Subscribe} from '../common/listeners'

export type NetworkState = {
  isConnected: boolean
  /** Null while it is not known yet. */
  isInternetReachable: boolean | null
}

/** The internet counts as reachable when `url` answers 200. */
export type Reachability = {
  url: string
  reachableIntervalMs: number
  unreachableIntervalMs: number
  timeLimitMs: number
}

export type Network = {
  /** Call it before subscribing: on a phone, it ends the subscriptions that exist. */
  configure(reachability: Reachability): void
  getState(): Promise<NetworkState>
  subscribe: Subscribe<NetworkState>
}
