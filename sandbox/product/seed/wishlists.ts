import {demoAccounts} from '../../account/demoAccounts.ts'
import {rowOf, tableOf, type Product} from '../../catalogue/model.ts'
import {products} from '../../catalogue/seed/products.ts'
import {stores} from '../../catalogue/seed/stores.ts'

const storeTable = tableOf(stores)
const isOnSale = (product: Product) =>
  product.stock > 0 && rowOf(storeTable, product.storeId).isOpen

/**
 * One product for each way in which the app draws a wishlist row: discounted and Instant, with
 * Proses Kilat, and sold out.
 */
const buyersWishes = [
  products.findLast(one => isOnSale(one) && one.isInstant && one.price < one.listPrice),
  products.findLast(one => isOnSale(one) && one.isKilat && one.price === one.listPrice),
  products.findLast(one => one.stock === 0),
].flatMap(product => product?.id ?? [])

export const firstWishlists = () =>
  new Map<string, string[]>([[demoAccounts.buyer.id, [...buyersWishes]]])
