/*
 * Answers the requests of a store's public page: its profile, its products, the categories and
 * brands to filter them by, and its reviews. The handlers find the store through `storeWith`, take
 * its goods from the shelf or its reviews, and turn these into the records that the app reads.
 * They only read the state. A store is looked up by slug, except for the two filter lists, which
 * name its owner.
 */
import {filterProducts, sortProducts} from '../catalogue/listing.ts'
import {filterOf, sortOf} from '../catalogue/listingQuery.ts'
import type {Store, Table} from '../catalogue/model.ts'
import {categories} from '../catalogue/seed/categories.ts'
import {brands} from '../catalogue/seed/taxonomy.ts'
import {filterOption, productList} from '../catalogue/views.ts'
import {addressOf, createArea, type Call} from '../frame/area.ts'
import {ok, refuse} from '../frame/envelope.ts'
import {pageOf} from '../frame/paging.ts'
import {readQuery} from '../frame/read.ts'
import {goodsOf} from '../seller-products/shelf.ts'
import {ownerOf} from '../seller-store/ownership.ts'
import {averageStars, reviewsOfStore} from './reviews.ts'
import {reviewRecord, storeServiceTime, successPercent} from './views.ts'

// prettier-ignore
const GRID_FIELDS = [
  'page', 'limit', 'sorttype', 'sortby', 'store', 'min', 'max', 'top_star',
  'searchby', 'search', 'filtercat', 'brand', 'tenmin', 'instant',
] as const

/** A store's public page. */
export const storeRoutes = createArea()

storeRoutes.get('/store/profiles/indexslug', c => {
  const {slug} = readQuery(c, ['slug'])
  // An unknown slug is refused here, while the list of reviews below answers it with an empty
  // list.
  const store = storeWith(c, 'slug', slug) ?? refuse('Toko tidak ditemukan')
  return ok(c, storeRecord(c, store))
})

storeRoutes.get('/store/products/indexlist', c => {
  // The grid has no fields for group, variant and server, so they are filled in as empty before
  // `filterOf` and `sortOf` get the query.
  const query = {group: '', variant: '', server: '', ...readQuery(c, GRID_FIELDS)}
  const goods = goodsOf(c.var.state, storeWith(c, 'slug', query.store))
  // Filtering and sorting come before `pageOf`, so that a page is cut from the whole sorted
  // result. Paging first would sort and filter within one page.
  const found = sortProducts(filterProducts(goods, filterOf(query, query.filtercat)), sortOf(query))
  return ok(c, productList(c, pageOf(found, query)))
})

storeRoutes.get('/store/products/productcategorylist', c =>
  answerOptions(c, categories, 'categoryId'),
)

storeRoutes.get('/store/products/productbrandlist', c => answerOptions(c, brands, 'brandId'))

storeRoutes.get('/marketplace/reviews/listslug', c => {
  const store = storeWith(c, 'slug', readQuery(c, ['store']).store)
  const reviews = store ? reviewsOfStore(c.var.state, store) : []
  return ok(
    c,
    reviews.map(review => reviewRecord(c, review)),
  )
})

/**
 * Searches the stores one by one and returns undefined if none matches, so callers must decide
 * what an unknown store means.
 */
const storeWith = (c: Call, field: 'slug' | 'ownerId', value: string) =>
  Array.from(c.var.state.catalogue.stores.values()).find(store => store[field] === value)

/**
 * In the requests for a store's categories and brands, `store` is the member id of the store's
 * owner. Elsewhere it is the slug.
 */
function answerOptions(
  c: Call,
  table: Table<{id: string; name: string}>,
  reference: 'categoryId' | 'brandId',
) {
  const query = readQuery(c, ['page', 'limit', 'store'])
  // Goods of the same category or brand share one id in the set, so an option appears once however
  // many goods refer to it.
  const ids = new Set(
    goodsOf(c.var.state, storeWith(c, 'ownerId', query.store)).map(one => one[reference]),
  )
  // Going through the table rather than the goods keeps the options in the table's order.
  const onSale = Array.from(table.values()).filter(row => ids.has(row.id))
  return ok(c, pageOf(onSale, query).map(filterOption))
}

function storeRecord(c: Call, store: Store) {
  const {state} = c.var
  const owner = ownerOf(state, store)
  const goods = goodsOf(state, store)
  // This average is sent as `rating_count`, which is therefore not the number of reviews. It also
  // yields `persentase_count`, where a rating of 0 counts as 100 percent.
  const rating = averageStars(reviewsOfStore(state, store))

  return {
    member_id: owner.id,
    member_code: owner.memberCode,
    store_name: store.name,
    store_url: store.slug,
    store_slogan: store.slogan,
    store_status: store.isOpen ? '1' : '0',
    store_status_text: store.isOpen ? 'Buka' : 'Tutup',
    store_cover: addressOf(c, store.cover),
    store_photo: addressOf(c, store.logo),
    rating_count: rating,
    product_count: String(goods.length),
    product_sold_count: String(goods.reduce((sum, product) => sum + product.sold, 0)),
    persentase_count: String(successPercent(rating)),
    service_time: storeServiceTime(state, store.id),
  }
}
