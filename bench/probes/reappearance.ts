import type {ElementHandle, Page} from '@playwright/test'

/**
 * Measures the time from the next press until an element that was hidden is painted again. The
 * browser's own clock, which `firstPaint.ts` uses, only knows first paints.
 */
export async function timeReturnOf(page: Page, element: ElementHandle<Element>) {
  const stopwatch = await page.evaluateHandle(timeFromPressUntilShown, element)
  return {elapsedMs: () => stopwatch.evaluate(({elapsedMs}) => elapsedMs)}
}

function timeFromPressUntilShown(element: Element) {
  function isShown() {
    if (!element.isConnected) throw new Error('The screen was built anew instead of kept')
    return element.checkVisibility() && !element.closest('[aria-hidden="true"]')
  }

  async function time() {
    const press = await new Promise<Event>(resolve =>
      addEventListener('pointerup', resolve, {capture: true, once: true}),
    )
    do {
      await new Promise(requestAnimationFrame)
    } while (!isShown())
    // A task that is queued in a frame callback runs after that frame's paint. `postMessage` queues
    // it, because a timer would also wait for whatever React draws in the background afterwards.
    await new Promise(resolve => {
      const {port1, port2} = new MessageChannel()
      port1.onmessage = resolve
      port2.postMessage(null)
    })
    return performance.now() - press.timeStamp
  }

  // The promise is inside an object, because Playwright would wait for a bare promise before it
  // returns.
  return {elapsedMs: time()}
}
