import {appState} from '../../appState/appState'
import type {Unsubscribe} from '../listeners'
import {followEvents} from './followEvents'

/**
 * Undefined if the tabs can't share a connection: an old browser, a page without HTTPS, or a
 * browser that refuses its storage.
 */
function openChannel(name: string) {
  try {
    return 'locks' in navigator && localStorage ? new BroadcastChannel(name) : undefined
  } catch {
    return undefined
  }
}

/**
 * Like `followEvents`, but all tabs of a browser share one connection. The tab that was last in
 * front holds it and passes the events on, so the others get them with `isPassedOn`.
 */
export function followEventsTogether(
  path: string,
  onData: (data: string, isPassedOn?: boolean) => void,
): Unsubscribe {
  const channel = openChannel(path)
  if (!channel) return followEvents(path, onData)
  channel.onmessage = ({data}) => onData(data, true)

  let latestClaim = new AbortController()
  let closeStream: Unsubscribe | undefined
  let release = () => {}
  const isOver = new Promise<void>(resolve => (release = resolve))

  const openStream = () => {
    closeStream ??= followEvents(path, data => {
      channel.postMessage(data)
      onData(data)
    })
    return isOver
  }

  /** Asks for the lock, which belongs to the tab that holds the connection. */
  async function claim(isInFront: boolean) {
    latestClaim.abort()
    latestClaim = new AbortController()
    const {signal} = latestClaim
    // A tab in front doesn't wait: the browser may have stopped the tab that has the lock.
    const options = isInFront ? {steal: true} : {signal}
    await navigator.locks
      .request(path, options, () => (signal.aborted ? undefined : openStream()))
      .catch(() => {})
    // Without a stream, the lock was refused, as it is to a page that is being closed.
    if (signal.aborted || !closeStream) return

    // Another tab has taken the lock.
    closeStream()
    closeStream = undefined
    void claim(false)
  }

  const stopWatching = appState.subscribe(state => {
    if (state === 'active') void claim(true)
  })
  void claim(appState.isInFront())

  return () => {
    stopWatching()
    latestClaim.abort()
    closeStream?.()
    release()
    channel.close()
  }
}
