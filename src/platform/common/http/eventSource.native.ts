/*
 * Reads server-sent events from the streamed answer of a `fetch`. `read` joins the decoded chunks,
 * cuts them at blank lines and gives each whole event to `deliver`, which passes on its data.
 * Whether the stream ends, fails or is refused, `onEnd` follows unless the caller has closed the
 * connection.
 */
import type {OpenEventSource} from './contract'

const EVENT_END = /\r?\n\r?\n/
const DATA_FIELD = /^data: ?/

/** A phone has no `EventSource`, but Expo's `fetch` hands over an answer as it arrives. */
export const openEventSource: OpenEventSource = (url, {onOpen, onData, onEnd}) => {
  const controller = new AbortController()
  const {signal} = controller

  function deliver(event: string) {
    const lines = event.split(/\r?\n/).filter(line => DATA_FIELD.test(line))
    // A comment such as `: hello` has no data. The signal is checked for each event, since the
    // handler may close the connection while others of the same chunk still wait.
    if (lines.length === 0 || signal.aborted) return
    onData(lines.map(line => line.replace(DATA_FIELD, '')).join('\n'))
  }

  async function read() {
    const response = await fetch(url, {headers: {Accept: 'text/event-stream'}, signal})
    if (!response.ok || !response.body) return
    const reader = response.body.getReader()
    const stopReading = () => void reader.cancel().catch(() => {})
    // A listener that is added after the abort would not be called.
    if (signal.aborted) return stopReading()
    signal.addEventListener('abort', stopReading)
    onOpen()

    const decoder = new TextDecoder()
    let unfinished = ''
    for (let chunk = await reader.read(); !chunk.done; chunk = await reader.read()) {
      // With `stream: true` the decoder holds back the bytes of a character that is split between
      // two chunks.
      const events = (unfinished + decoder.decode(chunk.value, {stream: true})).split(EVENT_END)
      // The last piece has no blank line after it yet: `data: a\n\ndata: b` delivers `a` and keeps
      // `data: b` for the next chunk.
      unfinished = events.pop() ?? ''
      events.forEach(deliver)
    }
  }

  const end = () => signal.aborted || onEnd()
  read().then(end, end)
  return () => controller.abort()
}
