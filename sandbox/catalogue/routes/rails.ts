/*
 * Serves the ready-made rows of products and the member's recently viewed ones. The rails differ
 * only in how they arrange the products in stock, so one loop registers a route for each. The
 * viewing history is a list of product ids per member in the shared state, which the POST route
 * writes and the GET route reads.
 */
import {createArea} from '../../frame/area.ts'
import {ok, refuse} from '../../frame/envelope.ts'
import {pageOf} from '../../frame/paging.ts'
import {readMultipart, readQuery} from '../../frame/read.ts'
import {memberOrGuest} from '../../frame/session.ts'
import {BEST_SELLING, filterProducts, mixBrands, sortProducts} from '../listing.ts'
import type {Product} from '../model.ts'
import {productList} from '../views.ts'

export const railRoutes = createArea()

/**
 * Each key becomes the last part of a route's address, so renaming a key changes the address.
 */
const RAILS: Record<string, (products: Product[]) => Product[]> = {
  // Mixing comes last because a sort after it would undo the mix.
  rekomendasi: products =>
    mixBrands(sortProducts(filterProducts(products, {onlyTopRated: true}), BEST_SELLING)),
  // The seed numbers its products from the oldest to the newest, so the highest id is the newest
  // product.
  terbaru: products => sortProducts(products, {by: 'id', direction: 'desc'}),
  termurah: products => sortProducts(products, {by: 'price', direction: 'asc'}),
  terlaris: products => sortProducts(products, BEST_SELLING),
}

for (const [name, arrange] of Object.entries(RAILS)) {
  railRoutes.get(`/products/${name}`, c => {
    const query = readQuery(c, ['page', 'limit'])
    const products = Array.from(c.var.state.catalogue.products.values())
    // Sold-out products go before paging, so they leave no gaps in a page.
    const inStock = products.filter(product => product.stock > 0)
    return ok(c, productList(c, pageOf(arrange(inStock), query)))
  })
}

railRoutes.get('/product/lastproduct', c => {
  const member = memberOrGuest(c)
  const query = readQuery(c, ['page', 'limit'])
  const {products, lastViewed} = c.var.state.catalogue
  // A guest, or a member who hasn't viewed anything, gets an empty list.
  const ids = (member && lastViewed.get(member.id)) ?? []
  // Ids that are no longer in the catalogue are skipped. Sold-out products stay, unlike in the
  // rails above.
  const viewed = ids.flatMap(id => products.get(id) ?? [])
  return ok(c, productList(c, pageOf(viewed, query)))
})

railRoutes.post('/product/lastproduct', c => {
  const member = memberOrGuest(c)
  const {productid} = readMultipart(c, ['productid'])
  const {products, lastViewed} = c.var.state.catalogue
  if (!products.has(productid)) refuse('Produk tidak ditemukan')
  // For a guest, the product is still checked, but nothing is stored.
  if (member) {
    const earlier = lastViewed.get(member.id) ?? []
    // The viewed product moves to the front and appears only once: viewing 3 turns 5, 3, 8 into 3,
    // 5, 8.
    lastViewed.set(member.id, [productid, ...earlier.filter(id => id !== productid)])
  }
  return ok(c)
})
