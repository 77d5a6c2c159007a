/*
 * Answers which categories, brands, servers, groups and variants a filter panel can offer. Each
 * route reads its scope from the query, productsIn narrows the products to that scope, and onSale
 * keeps the table rows to which those products refer. Categories and brands are sent as full
 * records, the other three as plain options through answerOptions.
 */
import {createArea, type Call} from '../../frame/area.ts'
import {ok} from '../../frame/envelope.ts'
import {readQuery} from '../../frame/read.ts'
import {filterProducts, hasWords} from '../listing.ts'
import {chosenId} from '../listingQuery.ts'
import type {Product, Table} from '../model.ts'
import {categories} from '../seed/categories.ts'
import {productsOfSection, sections, sectionWithSlug} from '../seed/sections.ts'
import {brands, groups, servers, variants} from '../seed/taxonomy.ts'
import {brandRecord, categoryRecord, filterOption} from '../views.ts'

/** The choices of the filter panels: only those for which something is on sale. */
export const filterListRoutes = createArea()

// All three fields are optional here, while the listmobile route below requires them. Both give
// the same answer for the same scope.
filterListRoutes.get('/categories', c =>
  answerCategories(c, readQuery(c, [], ['brandid', 'slug', 'sectionid'])),
)

filterListRoutes.get('/categories/listmobile', c =>
  answerCategories(c, readQuery(c, ['brandid', 'slug', 'sectionid'])),
)

filterListRoutes.get('/brands/listmobile', c => {
  // The search text is split off because it applies to brand names, while the rest of the query
  // narrows the products.
  const {search = '', ...scope} = readQuery(c, ['categoryid'], ['search', 'sectionid'])
  const found = onSale(brands, 'brandId', productsIn(c, scope))
  return ok(
    c,
    found.filter(brand => hasWords(brand.name, search)).map(brand => brandRecord(c, brand)),
  )
})

filterListRoutes.get('/servers/listmobile', c => {
  const scope = readQuery(c, ['brandid', 'slug'])
  return answerOptions(c, servers, 'serverId', scope)
})

filterListRoutes.get('/groups/listmobile', c => {
  const scope = readQuery(c, ['brandid', 'categoryid', 'slug'])
  return answerOptions(c, groups, 'groupId', scope)
})

filterListRoutes.get('/groups/variantmobile', c => {
  const scope = readQuery(c, ['page', 'brandid', 'categoryid', 'groupid', 'slug', 'serverid'])
  return answerOptions(c, variants, 'variantId', scope)
})

type Scope = Partial<
  Record<'brandid' | 'categoryid' | 'groupid' | 'serverid' | 'slug' | 'sectionid', string>
>

/**
 * The product fields that hold the id of a row in another table. The field passed to onSale must
 * belong to the table passed with it, since both are matched by id alone.
 */
type Reference = 'categoryId' | 'brandId' | 'serverId' | 'groupId' | 'variantId'

function productsIn(c: Call, scope: Scope) {
  const all = c.var.state.catalogue.products.values()
  // A slug takes precedence over a section id when both are sent.
  const section = scope.slug
    ? sectionWithSlug(scope.slug)
    : sections.find(({id}) => id === scope.sectionid)

  // Without a slug or a section id, the whole catalogue is the starting point. `all` is an
  // iterator that can be read only once, so just one of the two branches may consume it.
  return filterProducts(scope.slug || scope.sectionid ? productsOfSection(section, all) : all, {
    brandId: chosenId(scope.brandid),
    categoryId: chosenId(scope.categoryid),
    groupId: chosenId(scope.groupid),
    serverId: chosenId(scope.serverid),
  })
}

function onSale<Row extends {id: string}>(
  table: Table<Row>,
  reference: Reference,
  products: Product[],
) {
  // Products without a server add undefined to the set, which matches no row. The answer keeps the
  // order of the table, whatever the order of the products.
  const ids = new Set(products.map(product => product[reference]))
  return Array.from(table.values()).filter(row => ids.has(row.id))
}

function answerCategories(c: Call, scope: Scope) {
  const found = onSale(categories, 'categoryId', productsIn(c, scope))
  return ok(
    c,
    found.map(category => categoryRecord(c, category)),
  )
}

/**
 * Without a brand or a section, the answer is empty: a name such as "Global" means something else
 * in each brand.
 */
function answerOptions(
  c: Call,
  table: Table<{id: string; name: string}>,
  reference: Reference,
  scope: Scope,
) {
  if (!chosenId(scope.brandid) && !scope.slug) return ok(c, [])

  // Of several rows with the same name, the first in table order survives below, so its id is the
  // one the filter sends back.
  const found = onSale(table, reference, productsIn(c, scope))
  // Several brands of a section may have a variant of the same name, such as "Pass Bulanan". The
  // filter lists that name once.
  const distinct = found.filter(row => row === found.find(({name}) => name === row.name))
  return ok(c, distinct.map(filterOption))
}
