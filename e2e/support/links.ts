import {expect, type Page} from '@playwright/test'

/** The path that starts the app from a link. */
export const launchedBy = (link: string) => `/?link=${encodeURIComponent(link)}`

/** Hands a link to the running app. */
export const receiveLink = (page: Page, link: string) =>
  page.evaluate(detail => dispatchEvent(new CustomEvent('nuvexa:link', {detail})), link)

/** Waits until the address bar holds exactly this query; the home has none. */
export const expectAddress = (page: Page, query: Record<string, string> = {}) =>
  expect.poll(() => Object.fromEntries(new URL(page.url()).searchParams)).toEqual(query)
