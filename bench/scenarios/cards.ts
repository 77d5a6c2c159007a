import {BUILDS} from '../../scripts/tools/builds.ts'
import {defineScenario} from '../frame/scenario.ts'
import {measureScroll, SCROLL_FIGURES} from '../probes/scrolling.ts'
import {scroll} from './scroll.ts'

const ROWS = Math.floor(1000 / 3)
/**
 * The list stops scrolling while its last rows are still on the screen. So the distance to scroll
 * leaves out the height of these rows.
 */
const LAST_ROWS = 6
const ROW_GAP_PX = 8

export const cards = defineScenario({
  title: 'Scroll past 1,000 product cards',
  figures: SCROLL_FIGURES,
  build: BUILDS.gallery,
  floor: scroll.floor,
  async app(visit) {
    await visit.app.open()
    await visit.app.press('1,000 cards')
    const card = visit.app.testId('productCardTI').first()
    const rowPx = (await card.evaluate(node => node.clientHeight)) + ROW_GAP_PX
    return measureScroll(visit, card, (ROWS - LAST_ROWS) * rowPx)
  },
})
