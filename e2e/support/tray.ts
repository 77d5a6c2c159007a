import {expect} from '@playwright/test'
import type {AppDriver} from './AppDriver.ts'

// The test's browser refuses notifications and never hides a page, so both are imitated here.

const TRAY = `window.tray = []
window.Notification = class {
  static permission = 'granted'
  constructor(title, {body}) {
    this.body = body
    tray.push(this)
  }
  close() {}
}`

const setVisibility = (app: AppDriver, value: 'hidden' | 'visible') =>
  app.page.evaluate(`{
    Object.defineProperty(document, 'visibilityState', {value: '${value}', configurable: true})
    document.dispatchEvent(new Event('visibilitychange'))
  }`)

/**
 * Puts the app into the background. `tapNotification` then finds only notifications that arrive
 * from now on.
 */
export async function putAway(app: AppDriver) {
  await app.page.evaluate(`{${TRAY}}`)
  await setVisibility(app, 'hidden')
}

export const bringBack = (app: AppDriver) => setVisibility(app, 'visible')

/** Waits for a notification with these words that has arrived since `putAway`, and taps it. */
export async function tapNotification(app: AppDriver, words: RegExp) {
  const bodies = () => app.page.evaluate<string[]>('tray.map(shown => shown.body)')
  await expect.poll(bodies).toContainEqual(expect.stringMatching(words))
  const place = (await bodies()).findIndex(body => words.test(body))
  await bringBack(app)
  await app.page.evaluate(`tray[${place}].onclick()`)
}
