import type {ElementHandle, Page} from '@playwright/test'

/** Times from the next press until an element, or the first with that test id, has been painted. */
export async function timeNextPress(page: Page, target: ElementHandle<Element> | string) {
  const stopwatch = await page.evaluateHandle(timeFromPressUntilShown, target)
  return {elapsedMs: () => stopwatch.evaluate(({elapsedMs}) => elapsedMs)}
}

function timeFromPressUntilShown(target: Element | string) {
  function isShown() {
    const element =
      typeof target === 'string' ? document.querySelector(`[data-testid="${target}"]`) : target
    if (element?.isConnected === false) throw new Error('The screen was built anew instead of kept')
    return element?.checkVisibility() && !element.closest('[aria-hidden="true"]')
  }

  async function time() {
    const press = await new Promise<Event>(resolve =>
      addEventListener('pointerup', resolve, {capture: true, once: true}),
    )
    do {
      await new Promise(requestAnimationFrame)
    } while (!isShown())
    // A task that is queued from a frame callback runs after that frame's paint. It is a message,
    // since a timer would also wait for whatever React draws in the background afterwards.
    await new Promise(resolve => {
      const {port1, port2} = new MessageChannel()
      port1.onmessage = resolve
      port2.postMessage(null)
    })
    return performance.now() - press.timeStamp
  }

  // Wrapped, so that Playwright hands back the promise without waiting for it.
  return {elapsedMs: time()}
}
