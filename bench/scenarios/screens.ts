import type {AppDriver} from '../../e2e/support/AppDriver.ts'
import {defineScenario} from '../frame/scenario.ts'
import {compiledCodeMb, growthPercent, heapMb} from '../probes/heap.ts'

const SCREENS = 30
const SETTLE_MS = 1500

export const screens = defineScenario({
  title: `Open ${SCREENS} listings and come back`,
  figures: {
    homeMb: {label: 'heap on the home, before any', unit: 'MB'},
    firstMb: {label: 'after the first visit', unit: 'MB'},
    lastMb: {label: 'after the last', unit: 'MB'},
    growth: {label: 'growth since the first visit', unit: '%', aim: 'at most 10 %'},
    dataGrowth: {label: 'the same without compiled code', unit: '%'},
  },
  async app(visit) {
    const {app} = visit
    const settledHeapMb = () => app.page.waitForTimeout(SETTLE_MS).then(() => heapMb(visit))

    await app.open({as: 'buyer'})
    await app.sees(/^Rp/)
    const homeMb = await settledHeapMb()

    await visitListing(app, 0)
    const firstMb = await settledHeapMb()
    const firstDataMb = firstMb - (await compiledCodeMb(visit))

    for (let turn = 1; turn < SCREENS; turn++) await visitListing(app, turn)
    const lastMb = await settledHeapMb()
    const lastDataMb = lastMb - (await compiledCodeMb(visit))

    return {
      homeMb,
      firstMb,
      lastMb,
      growth: growthPercent(firstMb, lastMb),
      dataGrowth: growthPercent(firstDataMb, lastDataMb),
    }
  },
})

/** Opens one of the home's brands, another at each turn, waits for its goods and goes back. */
async function visitListing(app: AppDriver, turn: number) {
  const tiles = app.testId('brandTileTI')
  // A real click would scroll the home to the tile, and so count its further sections too.
  await tiles.nth(turn % (await tiles.count())).dispatchEvent('click')
  await app.sees('Filter', /^Rp/)
  await app.press('Kembali')
  await app.sees('Game Populer')
}
