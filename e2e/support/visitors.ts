import type {Page} from '@playwright/test'

/** Texts are stored as they are, anything else as JSON; `undefined` leaves the key out. */
export type StoredValues = Record<string, unknown>

/**
 * Replaces the origin's storage before the app opens. This happens only once, so that a reload
 * keeps what the app has changed.
 */
export async function seedStorage(page: Page, origin: string, values: StoredValues) {
  const entries = Object.entries(values)
    .filter(([, value]) => value !== undefined)
    .map(
      ([key, value]) => [key, typeof value === 'string' ? value : JSON.stringify(value)] as const,
    )

  const emptyPage = `${origin}/empty-page`
  await page.route(emptyPage, route => route.fulfill({contentType: 'text/html', body: ''}))
  await page.goto(emptyPage)
  await page.unroute(emptyPage)
  await page.evaluate(seeds => {
    localStorage.clear()
    for (const [key, text] of seeds) localStorage.setItem(key, text)
  }, entries)
}
