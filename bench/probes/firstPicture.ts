import type {Opening} from '../../e2e/support/AppDriver.ts'
import type {Visit} from '../frame/scenario.ts'
import {watchStarts, type AwaitedText} from './firstPaint.ts'
import {heapMb} from './heap.ts'
import {measureSettling} from './settling.ts'

const SLOW_NETWORK = {offline: false, latency: 150, downloadThroughput: -1, uploadThroughput: -1}

/**
 * Opens the app and measures the time until the `awaited` text is painted. Then starts the app
 * again, and measures that time too.
 */
export async function measureStart(visit: Visit, opening: Opening, awaited: AwaitedText) {
  const {page} = visit.app
  const {paintedMs} = await watchStarts(page, awaited)
  await visit.devtools.send('Performance.enable', {timeDomain: 'threadTicks'})
  await visit.app.open(opening)

  const timeMs = await paintedMs()
  const scriptKb = await page.evaluate(scriptKbUntil, timeMs)
  const settled = await measureSettling(visit)
  const heap = await heapMb(visit)

  await slowNetwork(visit)
  await visit.app.restart()
  return {timeMs, scriptKb, ...settled, heapMb: heap, againMs: await paintedMs()}
}

/** Imitates an everyday start: the code is already in the cache, and every answer takes a while. */
async function slowNetwork({devtools}: Visit) {
  await devtools.send('Network.enable')
  await devtools.send('Network.emulateNetworkConditions', SLOW_NETWORK)
}

function scriptKbUntil(timeMs: number) {
  const scriptBytes = performance
    .getEntriesByType('resource')
    .filter(entry => entry instanceof PerformanceResourceTiming)
    .filter(entry => new URL(entry.name).pathname.endsWith('.js') && entry.responseEnd <= timeMs)
    .reduce((sum, entry) => sum + entry.decodedBodySize, 0)
  return scriptBytes / 1000
}
