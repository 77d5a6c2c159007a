import type {Call} from '../frame/area.ts'

/** Starts sending events, and returns a function that stops it. */
type Source = (send: (event: unknown) => void) => () => void

/**
 * Answers with server-sent events, each a JSON value, until the caller leaves or the sandbox
 * closes.
 */
export function eventStream(c: Call, source: Source) {
  const {openStreams} = c.var.services
  const encoder = new TextEncoder()
  let leave = () => {}

  const stream = new ReadableStream<Uint8Array>({
    start(controller) {
      const write = (text: string) => controller.enqueue(encoder.encode(`${text}\n\n`))
      // An empty message sends the headers at once, so that the caller knows that it is connected.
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
