import type {Page} from '@playwright/test'

/** A text on the screen: its element, and what it says. */
export interface AwaitedText {
  selector: string
  pattern: RegExp
}

/**
 * Every text has this attribute, both in the app and in the small app that it is compared with.
 * Nothing else has it.
 */
export const ANY_TEXT = '[dir="auto"]'

/**
 * Call this before the page is opened. `paintedMs` then gives the time from the latest load of the
 * page to the first paint of `text`.
 */
export async function watchStarts(page: Page, text: AwaitedText) {
  await page.addInitScript(nameWhenDrawn, toPage(text, 'start'))
  return {paintedMs: () => page.evaluate(firstPaintOf, 'start')}
}

let presses = 0

/** Measures the time from the next press to the first paint of `text`. */
export async function timeNextPress(page: Page, text: AwaitedText) {
  const name = `press ${++presses}`
  await page.evaluate(markNextPress, name)
  await page.evaluate(nameWhenDrawn, toPage(text, name))
  return {
    async elapsedMs() {
      const paintedMs = await page.evaluate(firstPaintOf, name)
      return paintedMs - (await page.evaluate(markedMs, name))
    },
  }
}

const toPage = ({selector, pattern}: AwaitedText, name: string) => ({
  selector,
  source: pattern.source,
  name,
})

// The functions below run in the page, and so may use nothing of this module.

function markNextPress(name: string) {
  const mark = ({timeStamp}: Event) => performance.mark(name, {startTime: timeStamp})
  addEventListener('pointerup', mark, {capture: true, once: true})
}

const markedMs = (name: string) => performance.getEntriesByName(name)[0]?.startTime ?? NaN

/**
 * Gives the awaited text the attribute `elementtiming` as soon as it appears, so that the browser
 * reports its first paint. A `MutationObserver` runs before that paint, so the attribute is there
 * in time.
 */
function nameWhenDrawn({selector, source, name}: ReturnType<typeof toPage>) {
  const pattern = new RegExp(source)
  const observer = new MutationObserver(() => {
    const drawn = [...document.querySelectorAll(selector)].filter(element =>
      pattern.test(element.textContent),
    )
    drawn.forEach(element => element.setAttribute('elementtiming', name))
    if (drawn.length > 0) observer.disconnect()
  })
  observer.observe(document, {subtree: true, childList: true, characterData: true})
}

function firstPaintOf(name: string) {
  type Paint = PerformanceEntry & {identifier: string; renderTime: number}
  return new Promise<number>(resolve => {
    const observer = new PerformanceObserver(paints => {
      const paint = (paints.getEntries() as Paint[]).find(({identifier}) => identifier === name)
      if (!paint) return
      observer.disconnect()
      resolve(paint.renderTime)
    })
    observer.observe({type: 'element', buffered: true})
  })
}
