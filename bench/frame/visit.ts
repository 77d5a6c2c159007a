/*
 * Runs a single measurement of a web build in isolation. It serves the build from a new sandbox,
 * opens a page in a new browser context, slows the processor, and hands all this to the `measure`
 * function. Context and sandbox are closed even if the measurement fails.
 */
import type {Browser} from '@playwright/test'
import {AppDriver} from '../../e2e/support/AppDriver.ts'
import {PHONE} from '../../e2e/support/phone.ts'
import {serveSandbox} from '../../e2e/support/serveSandbox.ts'
import type {Measure} from './scenario.ts'

export const SLOWDOWN = 4

/** Measures the web build in `folder` once, with a new sandbox and a new browser profile. */
export async function measureOnce(browser: Browser, folder: string, measure: Measure<string>) {
  const sandbox = await serveSandbox(folder)
  const context = await browser.newContext(PHONE)
  try {
    const page = await context.newPage()
    const errors: Error[] = []
    page.on('pageerror', error => errors.push(error))

    const devtools = await context.newCDPSession(page)
    await devtools.send('Emulation.setCPUThrottlingRate', {rate: SLOWDOWN})

    const figures = await measure({app: new AppDriver(page, sandbox), sandbox, devtools})
    // An uncaught error in the page doesn't reject `measure` by itself, so the errors collected
    // since the page was made are checked before its figures count.
    if (errors.length > 0) throw new AggregateError(errors, 'The page failed while it was measured')
    return figures
  } finally {
    await context.close()
    await sandbox.close()
  }
}
