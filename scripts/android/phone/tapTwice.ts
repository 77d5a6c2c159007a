import {setTimeout as delay} from 'node:timers/promises'
import type {Script} from 'node:vm'
import {createSandbox} from '../../../sandbox/createSandbox.ts'
import {startPhone} from './startPhone.ts'

const LIMIT_MS = 30_000
const BY_FINGER_MS = 300
const BY_CLOCK_MS = 600

const RECEIVE = 'Terima pesanan'
const CONFIRMATION = 'Batal'

/**
 * Taps twice on "Terima pesanan". The first tap opens a confirmation, whose button pays the seller.
 * The phone is busy, so the app gets the second tap late. It must neither open a second
 * confirmation nor press the button in the first.
 */
export async function tapTwice(release: Script, report: (fault: string) => void) {
  const sandbox = createSandbox()
  const phone = startPhone(release, sandbox, 'buyer', report)

  async function see(what: string, isThere: () => boolean) {
    const endMs = performance.now() + LIMIT_MS
    while (!isThere() && performance.now() < endMs) await delay(20)
    if (!isThere()) throw new Error(`${what} does not come`)
  }

  await see('The start', () => !phone.screenInFront().isEmpty)
  phone.app.open('TrasactionDetail')
  await see('The order', () => phone.countButtons(RECEIVE) === 1)

  const startMs = performance.now()
  phone.tap(RECEIVE, startMs)
  await see('The confirmation', () => phone.countButtons(CONFIRMATION) === 1)
  await delay(startMs + BY_CLOCK_MS - performance.now())
  phone.tap(RECEIVE, startMs + BY_FINGER_MS)
  await delay(100)

  if (phone.countButtons(CONFIRMATION) !== 1) report('It does not leave one question open')
  if (sandbox.requestsTo('/store/dashboard/updatestat').length > 0) report('It pays the seller')
  phone.turnOff()
  sandbox.hangUp()
}
