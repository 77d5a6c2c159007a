/*
 * Feeds the home screen with its banners, its sections and the quick search, and records taps on
 * brand banners. The handlers read seeded tables, except that stores and the list of clicks live
 * in the shared state.
 */
import {createArea} from '../../frame/area.ts'
import {ok, refuse} from '../../frame/envelope.ts'
import {readCount, pageOf} from '../../frame/paging.ts'
import {readMultipart, readQuery} from '../../frame/read.ts'
import {requireMember} from '../../frame/session.ts'
import {brandBanner, homeBanner, sectionRecord} from '../homeViews.ts'
import {hasWords} from '../listing.ts'
import {brandBanners, homeBanners} from '../seed/promotions.ts'
import {sections} from '../seed/sections.ts'
import {brands} from '../seed/taxonomy.ts'
import {brandHit, storeHit} from '../views.ts'

export const homeRoutes = createArea()

homeRoutes.get('/homepages', c => {
  readQuery(c, [])
  return ok(
    c,
    Array.from(homeBanners.values(), banner => homeBanner(c, banner)),
  )
})

homeRoutes.get('/section/mobile', c => {
  const query = readQuery(c, ['page', 'limit', 'detlimit'])
  // `page` and `limit` choose the sections, while `detlimit` caps the entries inside each of them.
  const entryLimit = readCount(query, 'detlimit')
  return ok(
    c,
    pageOf(sections, query).map(section => sectionRecord(c, section, entryLimit)),
  )
})

homeRoutes.get('/banners/detail', c => {
  const {brand} = readQuery(c, ['brand'])
  // A brand without banners, or an unknown id, gives an empty list and no error.
  const banners = Array.from(brandBanners.values()).filter(banner => banner.brandId === brand)
  return ok(
    c,
    banners.map(banner => brandBanner(c, banner)),
  )
})

homeRoutes.post('/banner/click', c => {
  // Guests are turned away before the form is read, so every recorded click has a member.
  const member = requireMember(c)
  const {id} = readMultipart(c, ['id'])
  // Only the ids of brand banners count. A banner that exists only in another table is refused.
  if (!brandBanners.has(id)) refuse('Banner tidak ditemukan')
  c.var.state.catalogue.bannerClicks.push({bannerId: id, memberId: member.id})
  return ok(c)
})

homeRoutes.get('/searchboxes', c => {
  const query = readQuery(c, ['search', 'limit'])
  // The limit is applied after the name filter and to each list separately: with a limit of 5, the
  // answer can hold 5 brands and 5 stores.
  const hits = <Row extends {name: string}>(rows: Iterable<Row>) =>
    Array.from(rows)
      .filter(row => hasWords(row.name, query.search))
      .slice(0, readCount(query, 'limit'))

  return ok(c, {
    brand: hits(brands.values()).map(brand => brandHit(c, brand)),
    store: hits(c.var.state.catalogue.stores.values()).map(store => storeHit(c, store)),
  })
})
