import type {Visit} from '../frame/scenario.ts'

export interface Tab {
  label: string
  /** A text that only this tab's screen shows. */
  shows: string | RegExp
}

const SETTLE_MS = 1000

/** Leaves the tab that is open for another, and times the way back from the press to the picture. */
export async function measureTabReturn({app}: Visit, home: Tab, other: Tab) {
  await app.sees(home.shows)
  const homeText = await app.text(home.shows).first().elementHandle()
  if (!homeText) throw new Error(`The tab "${home.label}" shows nothing`)

  await app.page.waitForTimeout(SETTLE_MS)
  const builtUnopened = Math.min(1, await app.page.getByText(other.shows).count())

  const tab = ({label}: Tab) => app.page.getByRole('tab', {name: label})
  await tab(other).click()
  await app.sees(other.shows)
  await app.page.waitForTimeout(SETTLE_MS)

  const stopwatch = await homeText.evaluateHandle(timeFromPressUntilShown)
  await tab(home).click()
  return {builtUnopened, returnMs: await stopwatch.evaluate(({elapsedMs}) => elapsedMs)}
}

function timeFromPressUntilShown(text: Element) {
  const isShown = () => text.checkVisibility() && !text.closest('[aria-hidden="true"]')

  async function time() {
    const press = await new Promise<Event>(resolve =>
      addEventListener('pointerup', resolve, {capture: true, once: true}),
    )
    do {
      await new Promise(requestAnimationFrame)
      if (!text.isConnected) throw new Error('The tab was built anew instead of kept')
    } while (!isShown())
    // A task that is queued from a frame callback runs after that frame's paint.
    await new Promise(resolve => setTimeout(resolve))
    return performance.now() - press.timeStamp
  }

  // Wrapped, so that Playwright hands back the promise without waiting for it.
  return {elapsedMs: time()}
}
