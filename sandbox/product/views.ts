/*
 * Builds the records in which the app receives a product's details and a review, along with two
 * figures that the store page shares: service time and success rate. The product record starts
 * from the list item and adds what the catalogue, the store, its owner and the viewer's wishlist
 * contribute. Nothing here changes the state.
 */
import type {Member} from '../account/member.ts'
import {rowOf, type Product} from '../catalogue/model.ts'
import {categories} from '../catalogue/seed/categories.ts'
import {pictureUrl, productListItem} from '../catalogue/views.ts'
import {addressOf, type Call} from '../frame/area.ts'
import {withThousands} from '../frame/formats.ts'
import {ownerOf} from '../seller-store/ownership.ts'
import type {State} from '../state.ts'
import type {Review} from './model.ts'
import {descriptionOf, tradingGuideOf} from './seed/descriptions.ts'
import {isWished} from './wishlist.ts'

/** The average time in which a store delivers its products: "18 menit". */
export function storeServiceTime(state: State, storeId: string) {
  // Sold-out products count too, since only the store id is compared.
  const goods = Array.from(state.catalogue.products.values()).filter(one => one.storeId === storeId)
  const minutes = goods.reduce((sum, product) => sum + product.serviceMinutes, 0)
  // The divisor is at least 1, so a store without products gets "0 menit" instead of "NaN menit".
  // Products of 10, 15 and 21 minutes give 46 / 3, which is rounded to "15 menit".
  return `${Math.round(minutes / Math.max(goods.length, 1))} menit`
}

/** The share of orders that went well. The sandbox derives it from the rating. */
export const successPercent = (rating: number) => (rating > 0 ? Math.round(75 + 5 * rating) : 100)

/**
 * `viewer` is undefined for a visitor who isn't signed in, whose wishlist status is then 0. The
 * success rate comes from the product's own rating: 4.6 gives 75 + 23 = 98, and 0 gives 100.
 */
export function productDetailRecord(c: Call, product: Product, viewer: Member | undefined) {
  const {state} = c.var
  const store = rowOf(state.catalogue.stores, product.storeId)
  const owner = ownerOf(state, store)

  // The list item is spread first, so a field below replaces one of the same name in it. Prices
  // are sent as text, and the discount is an amount: a list price of 12000 and a price of 10000
  // give "2000".
  return {
    ...productListItem(c, product),
    variation_url: addressOf(c, `/market/product/${product.slug}`),
    variation_price: String(product.price),
    variation_discount: String(product.listPrice - product.price),
    variation_instant_status: product.isInstant ? 'Aktif' : 'Tidak Aktif',
    master_price: String(product.listPrice),
    price_text: withThousands(product.price),
    min_order_text: String(product.minOrder),
    terjual: String(product.sold),
    tingkat_keberhasilan_text: String(successPercent(product.rating)),
    category_name: rowOf(categories, product.categoryId).name,
    brand_icon: pictureUrl(c, 'brand', product.brandId),
    wishlist_status: viewer && isWished(state, viewer.id, product.id) ? 1 : 0,
    description: descriptionOf(product),
    trading_description: tradingGuideOf(product),
    store_id: store.id,
    store_photo: addressOf(c, store.logo),
    store_slug: store.slug,
    store_service_time: storeServiceTime(state, store.id),
    store_status: store.isOpen ? '1' : '0',
    member_id: owner.id,
    member_code: owner.memberCode,
  }
}

/** A review in the list of a product or of a store. */
export const reviewRecord = (c: Call, review: Review) => ({
  review_id: review.id,
  review_rating: String(review.stars),
  review_description: review.text,
  member_name: review.author.name,
  member_photo: addressOf(c, review.author.photo),
  created: review.created,
})
