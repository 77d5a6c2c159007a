/*
 * Serves a simple text page for a promotion, found by the slug that promotionSlug makes from it.
 */
import {createArea} from '../../frame/area.ts'
import {textPage} from '../../web/page.ts'
import {brandBanners, homeBanners, sectionBanners, tiles} from '../seed/promotions.ts'
import {promotionSlug} from '../homeViews.ts'

/** The web pages that banners and tiles link to. */
export const promotionPageRoutes = createArea()

/**
 * Collected once, when the module loads. If two promotions had the same slug, the one from the
 * earlier table would win.
 */
const promotions = [homeBanners, sectionBanners, brandBanners, tiles].flatMap(table =>
  Array.from(table.values()),
)

promotionPageRoutes.get('/promo/:slug', (c, next) => {
  const promotion = promotions.find(row => promotionSlug(row) === c.req.param('slug'))
  // An unknown slug is handed on to the next matching route.
  return promotion ? c.html(textPage(promotion.headline, [promotion.line])) : next()
})
