/*
 * Answers the app's requests for one product, for products related to it, and for its reviews. All
 * three read the catalogue in the shared state, and an unknown product gives an empty list instead
 * of an error. Reviews come through `reviewsOf`, which stores a product's first reviews when they
 * are first asked for.
 */
import {BEST_SELLING, sortProducts} from '../catalogue/listing.ts'
import {productList} from '../catalogue/views.ts'
import {createArea} from '../frame/area.ts'
import {ok} from '../frame/envelope.ts'
import {readCount, pageOf} from '../frame/paging.ts'
import {readQuery} from '../frame/read.ts'
import {memberOrGuest} from '../frame/session.ts'
import {reviewsOf} from './reviews.ts'
import {productDetailRecord, reviewRecord} from './views.ts'

export const detailRoutes = createArea()

detailRoutes.get('/products', (c, next) => {
  // The catalogue's product listing has the same path, but its requests name a page.
  if (c.req.query('page') !== undefined) return next()

  const viewer = memberOrGuest(c)
  const {id, slug} = readQuery(c, ['id', 'slug'])
  const {products} = c.var.state.catalogue
  // A slug that isn't empty wins, and the id is then ignored. Products are keyed by id, so a slug
  // takes a search through all of them.
  const product = slug
    ? Array.from(products.values()).find(one => one.slug === slug)
    : products.get(id)
  return ok(c, product ? [productDetailRecord(c, product, viewer)] : [])
})

/** The best sellers of the same brand, then those of the same category. */
detailRoutes.get('/products/relevan', c => {
  const query = readQuery(c, ['limit', 'id'])
  const {products, stores} = c.var.state.catalogue
  const product = products.get(query.id)
  if (!product) return ok(c, [])

  // Leaves out the product itself, goods that are out of stock, and stores that are closed or not
  // found. The filters below keep this order.
  const others = sortProducts(products.values(), BEST_SELLING).filter(
    other => other !== product && other.stock > 0 && stores.get(other.storeId)?.isOpen,
  )
  // A `Set` keeps the first position of a duplicate, so a product that shares both brand and
  // category appears once, among those of the brand.
  const relevant = new Set([
    ...others.filter(other => other.brandId === product.brandId),
    ...others.filter(other => other.categoryId === product.categoryId),
  ])
  // The limit is applied last, so products of the same category only fill the places that the
  // brand leaves.
  return ok(c, productList(c, Array.from(relevant).slice(0, readCount(query, 'limit'))))
})

detailRoutes.get('/reviews', c => {
  const query = readQuery(c, ['productid', 'page', 'limit'])
  const product = c.var.state.catalogue.products.get(query.productid)
  const reviews = pageOf(product ? reviewsOf(c.var.state, product) : [], query)
  return ok(
    c,
    reviews.map(review => reviewRecord(c, review)),
  )
})
