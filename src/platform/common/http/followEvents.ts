/*
 * Keeps a connection going by alternating between `connect` and `retry` until the caller stops it.
 * One `timer` serves as the limit for connecting and as the pause before the next try, so `stop`
 * can clear whichever is pending.
 */
import type {Unsubscribe} from '../listeners'
import {openEventSource} from './eventSource'
import {serviceUrl} from './request'

const CONNECT_LIMIT_MS = 15_000
const FIRST_RETRY_MS = 1_000
const LONGEST_RETRY_MS = 30_000

/** Follows a service's server-sent events, and connects again, ever more slowly, when they end. */
export function followEvents(path: string, onData: (data: string) => void): Unsubscribe {
  let retryMs = FIRST_RETRY_MS
  let timer: ReturnType<typeof setTimeout>
  let close: Unsubscribe

  function connect() {
    timer = setTimeout(retry, CONNECT_LIMIT_MS)
    close = openEventSource(serviceUrl(path), {
      onOpen() {
        clearTimeout(timer)
        // Only a connection that has opened brings back the short wait.
        retryMs = FIRST_RETRY_MS
      },
      onData,
      onEnd: retry,
    })
  }

  function stop() {
    clearTimeout(timer)
    close()
  }

  function retry() {
    // Closes the old connection first, so that it can't report its end later and start a second
    // round of retries.
    stop()
    timer = setTimeout(connect, retryMs)
    // The waits grow from 1 second to 2, 4, 8 and 16, and then stay at 30.
    retryMs = Math.min(retryMs * 2, LONGEST_RETRY_MS)
  }

  connect()
  return stop
}
