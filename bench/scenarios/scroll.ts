/*
 * Scrolls past the same number of products in the floor app and in the app, each in its own grid.
 * The distance is the number of rows times the height of a row, which is fixed for the floor and
 * measured for the app.
 */
import {defineScenario} from '../frame/scenario.ts'
import {measureScroll, SCROLL_FIGURES} from '../probes/scrolling.ts'

const PRODUCTS = 300
const FLOOR_COLUMNS = 3
const FLOOR_ROW_PX = 200
const APP_COLUMNS = 2
const LARGEST_BRAND = '/?screen=BrandDetail&brandId=101&categoryId=0'

export const scroll = defineScenario({
  title: `Scroll past ${PRODUCTS} products`,
  figures: SCROLL_FIGURES,
  async floor(visit) {
    await visit.app.open()
    // 300 products in 3 columns are 100 rows, so 20,000 px.
    return measureScroll(visit, visit.app.text(/^Rp/), (PRODUCTS / FLOOR_COLUMNS) * FLOOR_ROW_PX)
  },
  async app(visit) {
    await visit.app.open({path: LARGEST_BRAND})
    const cards = visit.app.testId('productCardTI')
    const topOf = (index: number) =>
      cards.nth(index).evaluate(card => card.getBoundingClientRect().top)
    // With two columns, card 2 is the first of the second row, so the difference includes the gap
    // between rows.
    const rowPx = (await topOf(APP_COLUMNS)) - (await topOf(0))
    return measureScroll(visit, cards, (PRODUCTS / APP_COLUMNS) * rowPx)
  },
})
