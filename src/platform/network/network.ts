/*
 * Reports the browser's connection and requests a configured address to learn whether the internet
 * can be reached. Each subscriber runs its own chain of checks, in which a finished check sets the
 * timer for the next; `online` and `offline` events end the chain and begin a new one. `configure`
 * has to come before `subscribe`, since a check without an address returns at once and sets no
 * timer.
 */
import {listenTo} from '../common/browserPage'
import {request} from '../common/http/request'
import type {Network, NetworkState, Reachability} from './contract'

let reachability: Reachability | undefined

const connectionState = (): NetworkState => ({
  isConnected: navigator.onLine,
  isInternetReachable: navigator.onLine ? null : false,
})

const isReachable = ({url, timeLimitMs}: Reachability) =>
  request(url, {timeLimitMs, cache: 'no-store'}).then(
    answer => answer.status === 200,
    () => false,
  )

export const network: Network = {
  configure(given) {
    reachability = given
  },

  getState: async () => connectionState(),

  subscribe(listener) {
    let timer: ReturnType<typeof setTimeout> | undefined
    // Counts the changes of the connection: the result of a check that began before the last change
    // is dropped.
    let round = 0

    function cancelChecks() {
      clearTimeout(timer)
      round += 1
    }

    async function check() {
      if (!reachability || !navigator.onLine) return
      const {reachableIntervalMs, unreachableIntervalMs} = reachability
      const startedIn = round
      const isInternetReachable = await isReachable(reachability)
      // An event or an unsubscribe during the request has raised `round`, say from 0 to 1, so this
      // check neither sets a timer nor tells the listener.
      if (startedIn !== round) return
      timer = setTimeout(check, isInternetReachable ? reachableIntervalMs : unreachableIntervalMs)
      listener({isConnected: true, isInternetReachable})
    }

    function onConnectionChange() {
      cancelChecks()
      void check()
      listener(connectionState())
    }

    const subscriptions = ['online', 'offline'].map(type =>
      listenTo(window, type, onConnectionChange),
    )
    void check()

    return () => {
      cancelChecks()
      subscriptions.forEach(unsubscribe => unsubscribe())
    }
  },
}
