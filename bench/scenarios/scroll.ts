import {defineScenario} from '../frame/scenario.ts'
import {measureScroll, SCROLL_FIGURES} from '../probes/scrolling.ts'

const PRODUCTS = 300
const FLOOR_COLUMNS = 3
const FLOOR_ROW_PX = 200

export const scroll = defineScenario({
  title: `Scroll past ${PRODUCTS} products`,
  figures: SCROLL_FIGURES,
  async floor(visit) {
    await visit.app.open()
    return measureScroll(visit, visit.app.text(/^Rp/), (PRODUCTS / FLOOR_COLUMNS) * FLOOR_ROW_PX)
  },
})
