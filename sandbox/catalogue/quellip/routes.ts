/*
 * Lists the brands that match a search. The filter runs before `pageOf`, so pages are cut from the
 * matches, and only then are brands turned into records for the answer.
 */
import {hasWords} from '../listing.ts'
import {brands} from '../seed/taxonomy.ts'
import {brandRecord} from '../views.ts'
import {createArea} from '../../frame/area.ts'
import {ok} from '../../frame/envelope.ts'
import {pageOf} from '../../frame/paging.ts'
import {readQuery} from '../../frame/read.ts'

export const quellipRoutes = createArea()

quellipRoutes.get('/marketplace/quellip/brand', c => {
  const query = readQuery(c, ['page', 'limit', 'search'])
  const found = Array.from(brands.values()).filter(brand => hasWords(brand.name, query.search))
  return ok(
    c,
    pageOf(found, query).map(brand => brandRecord(c, brand)),
  )
})
