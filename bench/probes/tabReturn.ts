import type {Visit} from '../frame/scenario.ts'
import {timeReturnOf} from './reappearance.ts'

export interface Tab {
  label: string
  /** A text that only this tab's screen shows. */
  shows: string | RegExp
}

const SETTLE_MS = 1000

/**
 * Opens the tab `other`, then measures the return to `home`: from the press on its tab until its
 * screen is painted.
 */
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

  const stopwatch = await timeReturnOf(app.page, homeText)
  await tab(home).click()
  return {builtUnopened, returnMs: await stopwatch.elapsedMs()}
}
