/*
 * Wraps the browser's `EventSource`. An error counts as the end, so the caller can close the
 * source and set the pace of reconnecting.
 */
import type {OpenEventSource} from './contract'

export const openEventSource: OpenEventSource = (url, {onOpen, onData, onEnd}) => {
  const source = new EventSource(url)
  source.onopen = onOpen
  source.onmessage = event => onData(event.data)
  source.onerror = onEnd
  return () => source.close()
}
