import type {Opening} from '../../e2e/support/AppDriver.ts'
import type {Visit} from '../frame/scenario.ts'
import {heapMb} from './heap.ts'
import {measureSettling} from './settling.ts'

const MARK = 'first-picture'
const SLOW_NETWORK = {offline: false, latency: 150, downloadThroughput: -1, uploadThroughput: -1}

/** Opens the app and times it, inside the page, until a text of that pattern has been painted. */
export async function measureStart(visit: Visit, opening: Opening, awaitedText: RegExp) {
  const {page} = visit.app
  await page.addInitScript(markFirstPicture, {mark: MARK, source: awaitedText.source})
  await visit.devtools.send('Performance.enable', {timeDomain: 'threadTicks'})
  await visit.app.open(opening)

  const loaded = await firstPicture(visit)
  const settled = await measureSettling(visit)
  return {...loaded, ...settled, heapMb: await heapMb(visit), againMs: await startAgain(visit)}
}

/** The start of every other day: the code is in the cache, and each answer takes its time. */
async function startAgain(visit: Visit) {
  await visit.devtools.send('Network.enable')
  await visit.devtools.send('Network.emulateNetworkConditions', SLOW_NETWORK)
  await visit.app.restart()
  return (await firstPicture(visit)).timeMs
}

async function firstPicture({app: {page}}: Visit) {
  const isMarked = (mark: string) => performance.getEntriesByName(mark).length > 0
  await page.waitForFunction(isMarked, MARK, {polling: 250})
  return page.evaluate(loadedUntil, MARK)
}

function markFirstPicture({mark, source}: {mark: string; source: string}) {
  const pattern = new RegExp(source)
  const observer = new MutationObserver(() => {
    if (!pattern.test(document.getElementById('root')?.textContent ?? '')) return
    observer.disconnect()
    // A task that is queued from a frame callback runs after that frame's paint.
    requestAnimationFrame(() => setTimeout(() => performance.mark(mark)))
  })
  observer.observe(document, {subtree: true, childList: true, characterData: true})
}

function loadedUntil(mark: string) {
  const timeMs = performance.getEntriesByName(mark)[0]?.startTime ?? NaN
  const scriptBytes = performance
    .getEntriesByType('resource')
    .filter(entry => entry instanceof PerformanceResourceTiming)
    .filter(entry => new URL(entry.name).pathname.endsWith('.js') && entry.responseEnd <= timeMs)
    .reduce((sum, entry) => sum + entry.decodedBodySize, 0)
  return {timeMs, scriptKb: scriptBytes / 1000}
}
