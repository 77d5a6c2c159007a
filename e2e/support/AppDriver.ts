import {expect, type Locator, type Page} from '@playwright/test'
import {demoAccounts} from '../../sandbox/account/demoAccounts.ts'
import type {LoggedRequest} from '../../sandbox/frame/requestLog.ts'
import type {RemoteValues} from '../../sandbox/services/remoteConfig.ts'
import {storageOf, type Visitor} from '../../sandbox/testing/visitors.ts'
import {CONTROL, msUntilReady} from './pace.ts'
import {NOT_BEHIND_MODAL, ON_FRONT_SCREEN} from './selectors.ts'
import type {ServedSandbox} from './serveSandbox.ts'
import {seedStorage, type StoredValues} from './visitors.ts'

/**
 * A string must equal an element's whole text, capitals included. A regular expression may match a
 * part of the text.
 */
type Text = string | RegExp

export interface Opening {
  as?: Visitor
  /** Values of the remote configuration that differ from the sandbox's own. */
  switches?: RemoteValues
  /** More values for the app's storage, besides those that sign the visitor in. */
  storage?: StoredValues
  path?: string
}

const EXACT = {exact: true}

/** Uses the app as a person does: it finds things by the words on the screen in front. */
export class AppDriver {
  readonly page: Page
  private readonly sandbox: ServedSandbox

  constructor(page: Page, sandbox: ServedSandbox) {
    this.page = page
    this.sandbox = sandbox
  }

  async open({as = 'guest', switches = {}, storage, path = '/'}: Opening = {}) {
    this.sandbox.setRemoteConfig(switches)
    await seedStorage(this.page, this.sandbox.url, {...storageOf(as), ...storage})
    await this.page.goto(this.sandbox.url + path)
  }

  /** Starts the app again. The browser's storage stays, as on a phone. */
  async restart() {
    await this.page.goto(this.sandbox.url)
  }

  /** Narrows any locator to what is drawn on the screen in front. */
  visible(locator: Locator): Locator {
    return locator.filter({visible: true}).locator(ON_FRONT_SCREEN)
  }

  text(text: Text): Locator {
    return this.visible(this.page.getByText(text, EXACT))
  }

  testId(id: string): Locator {
    return this.visible(this.page.getByTestId(id))
  }

  button(name: Text): Locator {
    return this.visible(this.page.getByRole('button', {name, exact: true}))
  }

  /** An input by its accessibility label or its placeholder. */
  field(name: Text): Locator {
    const named = this.page.getByLabel(name, EXACT).or(this.page.getByPlaceholder(name, EXACT))
    return this.visible(named.and(this.page.locator('input, textarea'))).locator(NOT_BEHIND_MODAL)
  }

  async sees(...texts: Text[]) {
    for (const text of texts) await expect(this.text(text).first()).toBeVisible()
  }

  /**
   * This passes at once while a screen is still loading, so first wait for something that the
   * screen shows.
   */
  async doesNotSee(...texts: Text[]) {
    for (const text of texts) await expect(this.text(text)).toHaveCount(0)
  }

  /** Presses a text or an accessibility label. A button wins over a title with the same words. */
  async press(name: Text, {nth = 0} = {}) {
    const written = this.page.getByText(name, EXACT)
    const labelled = this.page.getByLabel(name, EXACT).filter({hasNot: written})
    const reachable = this.visible(written.or(labelled)).locator(NOT_BEHIND_MODAL)
    await expect(reachable.first()).toBeVisible()

    const controls = reachable.and(this.page.locator(`${CONTROL}, ${CONTROL} *`))
    const targets = (await controls.count()) > 0 ? controls : reachable
    await this.tap(targets.nth(nth))
  }

  /** Presses any element, once a person has had the time to see it. */
  async tap(target: Locator, options?: Parameters<Locator['click']>[0]) {
    await this.lookAt(target)
    await target.click(options)
  }

  /** Presses a control by the keyboard, once a person has had the time to see it. */
  async pressKey(target: Locator, key = 'Enter') {
    await this.lookAt(target)
    await target.press(key)
  }

  /** Waits as long as a person needs to see what the last press has opened. */
  private async lookAt(target: Locator) {
    const restMs = await target.evaluate(msUntilReady)
    if (restMs > 0) await this.page.waitForTimeout(restMs)
  }

  /**
   * Presses a tab of the main tab bar, even if something else on the screen has the same name. An
   * unread count may follow the tab's name.
   */
  async openTab(name: string) {
    await this.tap(this.tabBar().getByRole('tab', {name: new RegExp(`^${name}`)}))
  }

  tabBar(): Locator {
    return this.visible(this.page.getByRole('tablist').filter({hasText: 'Quellip'}))
  }

  async fill(name: Text, text: string) {
    await this.field(name).first().fill(text)
  }

  /**
   * Waits until the PIN cells have the focus, a moment after their sheet opens. Digits typed before
   * that would be lost.
   */
  async typePin(pin: string) {
    const cells = this.field('PIN')
    await expect(cells).toBeFocused()
    await expect(cells).toHaveValue('')
    await cells.fill(pin)
    await expect(cells).toHaveValue(pin)
  }

  /** Answers the sheet that asks for the member's PIN. */
  async givePin(pin: string) {
    await this.typePin(pin)
    await this.press('Verifikasi Pin')
  }

  /** Presses the button that opens the gallery, and picks these files there. */
  async pickFiles(name: Text, files: string | string[]) {
    const gallery = this.page.waitForEvent('filechooser')
    await this.press(name)
    await (await gallery).setFiles(files)
  }

  /** Presses the header's arrow. */
  async back(times = 1) {
    for (let step = 0; step < times; step++) await this.press('Kembali')
  }

  /** Fills in and sends the sign-in form, which must be on the screen. */
  async signIn(email = demoAccounts.buyer.email, password = demoAccounts.buyer.password) {
    await this.fill('Email', email)
    await this.fill('Kata Sandi', password)
    await this.press('Masuk')
  }

  /** The text under a key of the app's storage right now, or null. */
  stored(key: string): Promise<string | null> {
    return this.page.evaluate(name => localStorage.getItem(name), key)
  }

  /** Waits until the sandbox has had that many requests to an endpoint, and gives the last one. */
  async sent(path: string, {count = 1} = {}): Promise<LoggedRequest> {
    const requests = () => this.sandbox.requestsTo(path)
    await expect
      .poll(() => requests().length, {message: `requests to ${path}`, intervals: [25]})
      .toBeGreaterThanOrEqual(count)
    const newest = requests().at(-1)
    if (!newest) throw new Error(`Nothing was sent to ${path}`)
    return newest
  }

  /**
   * Saves a picture of the screen. Waits first, so that fades have ended and pictures have loaded.
   */
  async screenshot(path: string, {settleMs = 500} = {}) {
    await this.page.waitForTimeout(settleMs)
    await this.page.screenshot({path})
  }
}
