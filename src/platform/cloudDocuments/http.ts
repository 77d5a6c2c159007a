/*
 * Reads, changes and follows documents over HTTP. `subscriptions` holds the listeners in the order
 * in which they came, and `streams` the open connections by path. `streamNewestDocuments` brings
 * the second in line with the first whenever a listener comes or goes or the app's state changes.
 * Listeners of the same path share one stream.
 */
import {appState} from '../appState/appState'
import {followEvents} from '../common/http/followEvents'
import {callService, ServiceError} from '../common/http/request'
import {parseRecord} from '../common/json'
import type {Unsubscribe} from '../common/listeners'
import type {CloudDocuments, DocumentFields} from './contract'

/**
 * Each live document keeps one of the browser's six connections to the server, which all its tabs
 * share, and requests need some too.
 */
const MAX_LIVE_DOCUMENTS = 2

type Subscription = {
  path: string
  listener: (fields: DocumentFields | null) => void
}

/**
 * `latest` is undefined until the first event arrives, while null is an answer: the event held no
 * record.
 */
type Stream = {close: Unsubscribe; latest?: DocumentFields | null}

let subscriptions: Subscription[] = []
const streams = new Map<string, Stream>()

/**
 * The encoding keeps a slash within an id from adding a segment to the path.
 */
const pathOf = (collection: string, id: string) =>
  `/documents/${encodeURIComponent(collection)}/${encodeURIComponent(id)}`

function openStream(path: string) {
  const stream: Stream = {
    close: followEvents(`${path}?watch=1`, data => {
      const fields = parseRecord(data)
      stream.latest = fields
      subscriptions.filter(each => each.path === path).forEach(each => each.listener(fields))
    }),
  }
  return stream
}

/** A hidden page needs no documents, and its connections would be missing in other tabs. */
function streamNewestDocuments() {
  // A path ranks by its newest subscription, since a Set keeps the first of equal entries: A, B, A
  // gives A, B. With A, B, C only C and B are live, and A waits until one of them is dropped.
  const newestFirst = new Set(subscriptions.map(({path}) => path).reverse())
  const live = appState.isInFront() ? [...newestFirst].slice(0, MAX_LIVE_DOCUMENTS) : []

  // Closes before it opens, so that the connections don't exceed the limit in between. A path that
  // stays live keeps its stream.
  for (const [path, stream] of streams) {
    if (live.includes(path)) continue
    stream.close()
    streams.delete(path)
  }
  for (const path of live) {
    if (!streams.has(path)) streams.set(path, openStream(path))
  }
}

appState.subscribe(streamNewestDocuments)

export const httpCloudDocuments: CloudDocuments = {
  async read(collection, id) {
    try {
      return parseRecord(await callService('GET', pathOf(collection, id)))
    } catch (error) {
      if (error instanceof ServiceError && error.status === 404) return null
      throw error
    }
  },

  subscribe(collection, id, listener) {
    const subscription = {path: pathOf(collection, id), listener}
    subscriptions = [...subscriptions, subscription]
    streamNewestDocuments()

    // Only a listener that joins a running stream is told here. A stream that has just been opened
    // knows nothing yet, and its first event reaches the listener.
    const known = streams.get(subscription.path)?.latest
    if (known !== undefined) listener(known)

    return () => {
      // Compares the objects themselves, so the same listener may subscribe twice to a path and
      // each removal ends only its own subscription.
      subscriptions = subscriptions.filter(each => each !== subscription)
      streamNewestDocuments()
    }
  },

  async update(collection, id, fields) {
    await callService('PATCH', pathOf(collection, id), fields)
  },
}
