/*
 * Extends Playwright's `test` so that a test receives an `AppDriver` on a sandbox of its own. The
 * build and the selectors are prepared per worker, the sandbox per test. `drive` sets up a page
 * before handing it to the test, and looks for uncaught errors afterwards.
 */
import {test as base, expect, type Page} from '@playwright/test'
import {findBrowser} from '../../scripts/tools/browser.ts'
import {BUILDS, ensureBuilt} from '../../scripts/tools/builds.ts'
import {AppDriver} from './AppDriver.ts'
import {CONTROL, keepPace} from './pace.ts'
import {registerSelectors} from './selectors.ts'
import {serveSandbox, type ServedSandbox} from './serveSandbox.ts'

interface TestFixtures {
  sandbox: ServedSandbox
  app: AppDriver
  /** A second phone on the same sandbox, with a storage of its own and two hours further east. */
  otherApp: AppDriver
}

interface WorkerFixtures {
  /** Which build the sandbox serves: `test.use({site: 'gallery'})` at the top of a file. */
  site: 'app' | 'gallery'
  webRoot: string
  /**
   * Has no value to hand over; it runs automatically, because `AppDriver` can't find anything
   * until its selectors are registered.
   */
  customSelectors: void
}

/**
 * The first worker may have to wait for a whole build, far longer than a test may take.
 */
const BUILD_LIMIT_MS = 600_000

export const test = base.extend<TestFixtures, WorkerFixtures>({
  site: ['app', {scope: 'worker', option: true}],

  webRoot: [
    async ({site}, provide) => provide(await ensureBuilt(BUILDS[site])),
    {scope: 'worker', timeout: BUILD_LIMIT_MS},
  ],

  launchOptions: async ({launchOptions}, provide) =>
    provide({...launchOptions, executablePath: await findBrowser()}),

  customSelectors: [
    async ({playwright}, provide) => provide(await registerSelectors(playwright.selectors)),
    {scope: 'worker', auto: true},
  ],

  sandbox: async ({webRoot}, provide, testInfo) => {
    // A set, so that a refusal repeated many times is reported once.
    const refusals = new Set<string>()
    const sandbox = await serveSandbox(webRoot, {
      usesOtherWords: true,
      delayMs: Number(process.env.E2E_DELAY_MS),
      onRefusal: line => refusals.add(line),
    })
    await provide(sandbox)
    await sandbox.close()
    // Some tests provoke refusals on purpose, so these are reported only if the test did not end
    // as expected.
    if (refusals.size > 0 && testInfo.status !== testInfo.expectedStatus) {
      throw new Error([...refusals].join('\n'))
    }
  },

  // `sandbox` is named first, so that it is closed after the page.
  app: ({sandbox, page}, provide) => drive(page, sandbox, provide),

  otherApp: async ({sandbox, browser}, provide) => {
    const context = await browser.newContext({timezoneId: 'Asia/Jayapura'})
    try {
      await drive(await context.newPage(), sandbox, provide)
    } finally {
      await context.close()
    }
  },
})

async function drive(page: Page, sandbox: ServedSandbox, run: (app: AppDriver) => Promise<void>) {
  const errors: string[] = []
  page.on('pageerror', error => errors.push(error.stack || error.message))
  // Added before the test opens the app, since it takes effect from the next page load. The
  // selector is passed along because the function can't reach this module from inside the page.
  await page.addInitScript(keepPace, CONTROL)
  await run(new AppDriver(page, sandbox))
  expect(errors, 'uncaught errors in the page').toEqual([])
}

export {expect}
