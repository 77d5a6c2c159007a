/*
 * Lists a seller's own variations and handles the quick changes made from that list: deleting one,
 * or setting its price or stock. Both changing routes fetch the product with `ownVariation`, which
 * refuses goods of other stores. A price change locks the price for a while, and `priceLock` works
 * out the rest of that time both for the check and for the answers.
 */
import {filterProducts} from '../catalogue/listing.ts'
import type {Product} from '../catalogue/model.ts'
import {productPhoto} from '../catalogue/views.ts'
import {createArea, type Call} from '../frame/area.ts'
import {ok, refuse} from '../frame/envelope.ts'
import {epochOf, flag, minutesAfter, serverTime, withThousands} from '../frame/formats.ts'
import {pageOf} from '../frame/paging.ts'
import {oneOf, readMultipart, readQuery} from '../frame/read.ts'
import {
  LOW_STOCK,
  goodsOf,
  MIN_PRICE,
  ownStore,
  ownVariation,
  parentOf,
  removeVariation,
  setPrice,
} from './shelf.ts'

const PRICE_LOCK_MINUTES = 60

// prettier-ignore
const LIST_FIELDS = [
  'page', 'limit', 'searchby', 'search', 'instant', 'tenmin', 'memberid', 'category', 'brand', 'is_stock',
] as const

/** A seller's own product list, and the changes that are made straight from it. */
export const shelfRoutes = createArea()

shelfRoutes.get('/store/product', c => {
  const store = ownStore(c)
  const query = readQuery(c, LIST_FIELDS)
  const isOn = (name: keyof typeof query) => oneOf(query, name, ['0', '1']) === '1'
  oneOf(query, 'searchby', ['name'])
  oneOf(query, 'memberid', [store.ownerId])

  // `LOW_STOCK` itself still counts as low: a stock of 3 is listed and 4 is not. Infinity lets
  // every stock pass.
  const highestStock = isOn('is_stock') ? LOW_STOCK : Infinity
  // `goodsOf` gives the oldest first, so this lists the newest first. It builds a new array at
  // each call, so reversing it in place leaves the state alone.
  const found = filterProducts(goodsOf(c.var.state, store).reverse(), {
    search: query.search,
    categoryId: query.category || undefined,
    brandId: query.brand || undefined,
    onlyInstant: isOn('instant'),
    onlyKilat: isOn('tenmin'),
  }).filter(product => product.stock <= highestStock)
  return ok(
    c,
    pageOf(found, query).map(product => shelfRow(c, product)),
  )
})

shelfRoutes.get('/marketplace/product/delete', c => {
  removeVariation(c.var.state, ownVariation(c, readQuery(c, ['id']).id))
  return ok(c, null, 'Produk berhasil dihapus')
})

shelfRoutes.post('/marketplace/product/updatepartial', c => {
  const {id, price, stock} = readMultipart(c, ['id'], ['price', 'stock'])
  const product = ownVariation(c, id)
  // True when both are missing and when both are given, so exactly one gets through.
  if ((price === undefined) === (stock === undefined)) refuse('Give "price" or "stock"', 400)
  // This rules out "", "-5" and "1.5", so `Number` below yields a whole number of 0 or more.
  if (!/^\d+$/.test(price ?? stock ?? '')) refuse('The new value must be plain digits', 400)

  if (stock !== undefined) {
    // The stock of an Instant variation is the count of its codes, so a number set by hand would
    // contradict them.
    if (product.isInstant) refuse('Stok produk Instant mengikuti jumlah kode vouchernya')
    product.stock = Number(stock)
    return ok(c, null, 'Stok produk berhasil diubah')
  }
  // Only the price is locked. A change of stock has returned before this point.
  if (priceLock(product).variation_price_time > 0) refuse('Harga produk belum dapat diubah lagi')
  if (Number(price) < MIN_PRICE) refuse(`Harga minimum Rp${MIN_PRICE}`)
  setPrice(product, Number(price))
  // The lock starts anew even if the posted price equals the old one, which `setPrice` leaves as
  // it is.
  product.priceLockedUntil = minutesAfter(serverTime(), PRICE_LOCK_MINUTES)
  return ok(c, priceLock(product), 'Harga produk berhasil diubah')
})

/** How many more minutes the price stays locked, and the time at which the lock ends. */
function priceLock({priceLockedUntil: end}: Product) {
  // Rounding up keeps the lock on until its very end: 30 seconds left count as 1 minute, and 61
  // seconds as 2. A past end would give a negative number, hence the lower bound of 0.
  const minutes = end ? Math.max(0, Math.ceil((epochOf(end) - Date.now()) / 60_000)) : 0
  return {variation_price_time: minutes, variation_price_time_expired: minutes > 0 ? end : null}
}

const shelfRow = (c: Call, product: Product) => ({
  id: parentOf(product).id,
  variation_id: product.id,
  name: product.name,
  product_image: productPhoto(c, product),
  variation_price_text: withThousands(product.price),
  ...priceLock(product),
  variation_stock: String(product.stock),
  variation_stock_text: withThousands(product.stock),
  variation_instant_status: product.isInstant ? 'Aktif' : 'Tidak Aktif',
  status_product_tenmin: flag(product.isKilat),
})
