import type {Locator} from '@playwright/test'
import {defineScenario, type Visit} from '../frame/scenario.ts'
import {timeNextPress} from '../probes/firstPaint.ts'

const PRICE = {selector: '[data-testid="productPriceTI"]', pattern: /^Rp/}
const SETTLE_MS = 2000
/** How long a quick finger stays on the glass. The measurement starts when it is lifted. */
const TAP_MS = 80

export const product = defineScenario({
  title: 'Open a product',
  figures: {
    firstMs: {label: 'from a tap on a card to its price', unit: 'ms', aim: 'ratio at most 2.5'},
    nextMs: {label: 'the same for the next product', unit: 'ms', aim: 'ratio at most 2'},
  },
  async floor(visit) {
    const {app} = visit
    await app.open()
    return openTwo(visit, app.page.locator('img'), () => app.page.getByText('Kembali').click())
  },
  async app(visit) {
    const {app} = visit
    await app.open({as: 'buyer'})
    return openTwo(visit, app.testId('productPictureTI'), () => app.press('Kembali'))
  },
})

/** Opens two products, because only the first has to run the page's code for the first time. */
async function openTwo(visit: Visit, cards: Locator, goBack: () => Promise<void>) {
  const firstMs = await open(visit, cards.nth(0))
  await goBack()
  return {firstMs, nextMs: await open(visit, cards.nth(1))}
}

async function open({app: {page}}: Visit, card: Locator) {
  await card.scrollIntoViewIfNeeded()
  await page.waitForTimeout(SETTLE_MS)
  const stopwatch = await timeNextPress(page, PRICE)
  await card.click({delay: TAP_MS})
  return stopwatch.elapsedMs()
}
