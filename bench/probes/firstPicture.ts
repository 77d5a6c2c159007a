import type {Opening} from '../../e2e/support/AppDriver.ts'
import type {Visit} from '../frame/scenario.ts'
import {heapMb} from './heap.ts'

const MARK = 'first-picture'
const SETTLE_MS = 1000

/** Opens the app and times it, inside the page, until a text of that pattern has been painted. */
export async function measureStart(visit: Visit, opening: Opening, awaitedText: RegExp) {
  const {page} = visit.app
  await page.addInitScript(markFirstPicture, {mark: MARK, source: awaitedText.source})
  await visit.app.open(opening)

  const isMarked = (mark: string) => performance.getEntriesByName(mark).length > 0
  await page.waitForFunction(isMarked, MARK, {polling: 250})
  const loaded = await page.evaluate(loadedUntil, MARK)

  await page.waitForTimeout(SETTLE_MS)
  return {...loaded, heapMb: await heapMb(visit)}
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
