import type {Call} from '../frame/area.ts'

/** Starts sending, and returns how to stop. */
type Source = (send: (event: unknown) => void) => () => void

/** Server-sent events, one JSON value each, until the caller leaves or the sandbox hangs up. */
export function eventStream(c: Call, source: Source) {
  const {openStreams} = c.var.services
  const encoder = new TextEncoder()
  let leave = () => {}

  const stream = new ReadableStream<Uint8Array>({
    start(controller) {
      const write = (text: string) => controller.enqueue(encoder.encode(`${text}\n\n`))
      // A first line sends the headers on their way, so the caller knows that it is connected.
      write(': open')
      const stop = source(event => write(`data: ${JSON.stringify(event)}`))
      const end = () => {
        leave()
        controller.close()
      }
      leave = () => {
        stop()
        openStreams.delete(end)
      }
      openStreams.add(end)
    },
    cancel: () => leave(),
  })

  return c.body(stream, 200, {'content-type': 'text/event-stream', 'cache-control': 'no-store'})
}
