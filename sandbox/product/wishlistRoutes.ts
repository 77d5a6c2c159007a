/*
 * Lets a signed-in member see, extend and shorten their wishlist. The state keeps a list of
 * product ids for the member, and each of the three requests answers with the whole list as it
 * then stands, built anew from the catalogue by `wishlistRecords`.
 */
import type {Member} from '../account/member.ts'
import type {Product} from '../catalogue/model.ts'
import {productListItem} from '../catalogue/views.ts'
import {createArea, type Call} from '../frame/area.ts'
import {ok, refuse} from '../frame/envelope.ts'
import {readCount} from '../frame/paging.ts'
import {readMultipart, readQuery} from '../frame/read.ts'
import {requireMember} from '../frame/session.ts'
import {isWished, wishlistOf} from './wishlist.ts'

export const wishlistRoutes = createArea()

wishlistRoutes.get('/', c => {
  const member = requireMember(c)
  readQuery(c, [])
  return ok(c, wishlistRecords(c, member))
})

wishlistRoutes.post('/addmobile', c => {
  const member = requireMember(c)
  const form = readMultipart(c, ['id', 'qty'])
  // The number is read but not kept, because a wishlist holds product ids without quantities.
  readCount(form, 'qty')
  const {state} = c.var
  if (!state.catalogue.products.has(form.id)) refuse('Produk tidak ditemukan')

  // A product that is already in the list keeps its place. A new one goes to the front, since
  // `wishlistOf` relies on the latest being first.
  if (!isWished(state, member.id, form.id)) {
    const kept = state.product.wishlists.get(member.id) ?? []
    state.product.wishlists.set(member.id, [form.id, ...kept])
  }
  return ok(c, wishlistRecords(c, member), 'Produk ditambahkan ke wishlist')
})

// A screen may show an outdated list, so removing a product that is already gone succeeds too.
wishlistRoutes.post('/deletemobile', c => {
  const member = requireMember(c)
  const {id} = readMultipart(c, ['id'])
  const {wishlists} = c.var.state.product
  // A member without a list gets an empty one.
  wishlists.set(member.id, wishlists.get(member.id)?.filter(kept => kept !== id) ?? [])
  return ok(c, wishlistRecords(c, member), 'Produk dihapus dari wishlist')
})

/**
 * Ids whose product was deleted stay in the state but give no record, because `wishlistOf` skips
 * them.
 */
const wishlistRecords = (c: Call, member: Member) =>
  wishlistOf(c.var.state, member.id).map(product => wishlistRecord(c, member, product))

/**
 * The id joins those of the member and the product, so it differs from the plain product id that
 * adding and removing expect. That one comes from the product itself.
 */
function wishlistRecord(c: Call, member: Member, product: Product) {
  const item = productListItem(c, product)
  return {
    id: `${member.id}${product.id}`,
    variation_id: item.variation_id,
    variation_name: item.variation_name,
    variation_slug: item.variation_slug,
    brand_name: item.brand_name,
    product_image: item.product_image,
    variation_price_text: item.variation_price_text,
    master_price_text: item.master_price_text,
    master_percentage: item.master_percentage,
    stock_text: item.variation_stock_text,
    store_id: product.storeId,
    variation_instant_status: product.isInstant,
    variation_kilat_status: product.isKilat,
  }
}
