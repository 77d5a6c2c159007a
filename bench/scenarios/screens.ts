import type {Locator} from '@playwright/test'
import type {AppDriver} from '../../e2e/support/AppDriver.ts'
import {CONTROL, keepPace, msUntilReady} from '../../e2e/support/pace.ts'
import {defineScenario, type Visit} from '../frame/scenario.ts'
import {compiledCodeMb, growthPercent, heapMb} from '../probes/heap.ts'

const SCREENS = 30
const SETTLE_MS = 1500
const AIM = 'at most 10 %'

type Outing = (app: AppDriver, turn: number) => Promise<void>

/**
 * Each outing opens one or more screens and comes back to the home. All together open ten screens.
 */
const OUTINGS: Outing[] = [
  visitListing,
  visitProduct,
  app => visitFromHome(app, /^Keranjang/, 'Bayar'),
  app => visitFromHome(app, /^Notifikasi/, 'Baca Semua'),
  (app, turn) => visitInTab(app, 'Chat', app.testId('inboxRowTI').nth(turn % 2)),
  (app, turn) =>
    visitInTab(
      app,
      'Hub',
      app
        .testId('postCardTI')
        .nth(turn % 2)
        .getByLabel(/^Komentar/),
    ),
  app => visitInTab(app, 'Akun', app.text('Lihat Profile')),
]

export const screens = defineScenario({
  title: `Open ${SCREENS} listings and come back`,
  figures: figuresAfter('the first visit', {dataGrowth: AIM}),
  app: visit => measureGrowth(visit, visitListing, SCREENS),
})

/**
 * The first round also loads the areas' code and builds the tabs, which stay in memory. So the
 * growth is measured from the end of that round.
 */
export const areas = defineScenario({
  title: `Open ${SCREENS} screens of seven areas, in three rounds`,
  figures: figuresAfter('the first round', {growth: AIM}),
  app: visit => measureGrowth(visit, goRound, SCREENS / 10),
})

function figuresAfter(first: string, aims: {growth?: string; dataGrowth?: string}) {
  return {
    homeMb: {label: 'heap on the home, before any', unit: 'MB'},
    firstMb: {label: `after ${first}`, unit: 'MB'},
    lastMb: {label: 'after the last', unit: 'MB'},
    growth: {label: `growth since ${first}`, unit: '%', aim: aims.growth},
    dataGrowth: {label: 'the same without compiled code', unit: '%', aim: aims.dataGrowth},
  } as const
}

async function measureGrowth(visit: Visit, goOut: Outing, turns: number) {
  const {app} = visit
  const settledHeapMb = () => app.page.waitForTimeout(SETTLE_MS).then(() => heapMb(visit))

  // The app drops presses that follow each other faster than a person's, so the driver must keep a
  // person's pace.
  await app.page.addInitScript(keepPace, CONTROL)
  await app.open({as: 'buyer'})
  await app.sees(/^Rp/)
  const homeMb = await settledHeapMb()

  await goOut(app, 0)
  const firstMb = await settledHeapMb()
  const firstDataMb = firstMb - (await compiledCodeMb(visit))

  for (let turn = 1; turn < turns; turn++) await goOut(app, turn)
  const lastMb = await settledHeapMb()
  const lastDataMb = lastMb - (await compiledCodeMb(visit))

  return {
    homeMb,
    firstMb,
    lastMb,
    growth: growthPercent(firstMb, lastMb),
    dataGrowth: growthPercent(firstDataMb, lastDataMb),
  }
}

async function goRound(app: AppDriver, turn: number) {
  for (const goOut of OUTINGS) await goOut(app, turn)
}

/**
 * Opens a brand from the home screen, waits for its products and goes back. Each turn opens another
 * brand.
 */
async function visitListing(app: AppDriver, turn: number) {
  const tiles = app.testId('brandTileTI')
  await pressWhereItIs(app, tiles.nth(turn % (await tiles.count())))
  await app.sees('Filter', /^Rp/)
  await app.press('Kembali')
  await app.sees('Game Populer')
}

/**
 * Clicks an element without scrolling to it. A real click would scroll the home screen, which would
 * load more sections and so raise the measured memory.
 */
async function pressWhereItIs(app: AppDriver, target: Locator) {
  await app.page.waitForTimeout(await target.evaluate(msUntilReady))
  await target.dispatchEvent('click')
}

async function visitProduct(app: AppDriver, turn: number) {
  await pressWhereItIs(app, app.testId('productPictureTI').nth(turn))
  await app.sees('Product relevan')
  await app.press('Kembali')
}

async function visitFromHome(app: AppDriver, door: RegExp, shows: string) {
  await app.press(door)
  await app.sees(new RegExp(`^${shows}`))
  await app.press('Kembali')
}

async function visitInTab(app: AppDriver, tab: string, door: Locator) {
  await app.tap(app.page.getByRole('tab', {name: tab}).first())
  await app.tap(door)
  await app.page.waitForTimeout(SETTLE_MS)
  await app.press('Kembali')
  await app.openTab('Marketplace')
}
