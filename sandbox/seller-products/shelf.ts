import {slugOf, type Parent, type Product, type Store} from '../catalogue/model.ts'
import {variants} from '../catalogue/seed/taxonomy.ts'
import type {Call} from '../frame/area.ts'
import {refuse} from '../frame/envelope.ts'
import {randomDigits} from '../frame/random.ts'
import {requireMember} from '../frame/session.ts'
import {descriptionOf} from '../product/seed/descriptions.ts'
import {storeOf} from '../seller-store/ownership.ts'
import type {State} from '../state.ts'

export const MIN_PRICE = 100
/** With this many or fewer in stock, a variation needs restocking. */
export const LOW_STOCK = 3

/** The store of the member who sent the request. Refuses a member without one. */
export const ownStore = (c: Call) =>
  storeOf(c.var.state, requireMember(c)) ?? refuse('Kamu belum memiliki toko')

/**
 * One of the caller's own products, which sellers know as variations. Another store's product is
 * refused as not found.
 */
export function ownVariation(c: Call, id: string) {
  const store = ownStore(c)
  const product = c.var.state.catalogue.products.get(id)
  return product?.storeId === store.id ? product : refuse('Produk tidak ditemukan')
}

/** Oldest first. */
export const goodsOf = (state: State, store: Store | undefined) =>
  Array.from(state.catalogue.products.values()).filter(one => one.storeId === store?.id)

/**
 * The name and description that a product's variations share. Seeded products have none at first:
 * they are created here.
 */
export const parentOf = (product: Product) =>
  (product.parent ??= {
    id: `5${product.id}`,
    name: product.name,
    description: descriptionOf(product),
  })

export const newParent = (texts: Omit<Parent, 'id'>): Parent => ({
  id: `6${randomDigits(7)}`,
  ...texts,
})

/** Oldest first. */
export const variationsOf = (state: State, parent: Parent) =>
  Array.from(state.catalogue.products.values()).filter(one => one.parent === parent)

export type NewVariation = Pick<Product, 'categoryId' | 'brandId' | 'groupId' | 'serverId'> &
  Pick<Product, 'name' | 'price' | 'stock' | 'isInstant' | 'isKilat' | 'pictures'>

/** Puts a variation on sale: buyers find it at once. */
export function addVariation(state: State, store: Store, parent: Parent, details: NewVariation) {
  const {products, removedProducts} = state.catalogue
  const id = String(1 + Math.max(...[...products.keys(), ...removedProducts.keys()].map(Number)))
  const product: Product = {
    ...details,
    id,
    parent,
    slug: slugOf(`${details.name} ${id}`),
    storeId: store.id,
    variantId: nearestVariant(details).id,
    listPrice: details.price,
    minOrder: 1,
    sold: 0,
    rating: 0,
    isNew: true,
    serviceMinutes: details.isInstant ? 1 : details.isKilat ? 10 : 30,
  }
  products.set(id, product)
  return product
}

/**
 * The group's variant of this name, or the group's first one if the seller has made up the name.
 */
function nearestVariant({groupId, name}: NewVariation) {
  const ofGroup = Array.from(variants.values()).filter(variant => variant.groupId === groupId)
  return ofGroup.find(one => one.name === name) ?? ofGroup[0] ?? refuse('Group tidak ditemukan')
}

/** A new price ends the discount. */
export function setPrice(product: Product, price: number) {
  if (price !== product.price) Object.assign(product, {price, listPrice: price})
}

/**
 * Takes a variation off sale and out of every basket. Orders still read it: see `orderedProduct`.
 */
export function removeVariation(state: State, product: Product) {
  state.catalogue.products.delete(product.id)
  state.catalogue.removedProducts.set(product.id, product)
  for (const basket of state.cart.baskets) {
    basket.lines = basket.lines.filter(line => line.productId !== product.id)
  }
}
