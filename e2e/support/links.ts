import {expect, type Page} from '@playwright/test'

/** The path that starts the app from a link. */
export const launchedBy = (link: string) => `/?link=${encodeURIComponent(link)}`

/** Hands a link to the running app. */
export const receiveLink = (page: Page, link: string) =>
  page.evaluate(detail => dispatchEvent(new CustomEvent('nuvexa:link', {detail})), link)

/** Waits until the address bar holds exactly this query; the home has none. */
export const expectAddress = (page: Page, query: Record<string, string> = {}) =>
  expect.poll(() => Object.fromEntries(new URL(page.url()).searchParams)).toEqual(query)

/** Whether the browser would reload the page without asking first. */
export const mayReload = (page: Page) =>
  page.evaluate(() => dispatchEvent(new Event('beforeunload', {cancelable: true})))

/**
 * Presses Back. `page.goBack` would wait for another page to load, but Back may only close an open
 * sheet.
 */
export async function pressBrowserBack(page: Page) {
  const browser = await page.context().newCDPSession(page)
  const {entries, currentIndex} = await browser.send('Page.getNavigationHistory')
  const previous = entries[currentIndex - 1]
  if (!previous) throw new Error('The history has no step to go back to')
  await browser.send('Page.navigateToHistoryEntry', {entryId: previous.id})
}
