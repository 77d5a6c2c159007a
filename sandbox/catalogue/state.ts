import {tableOf, type Product, type Store} from './model.ts'
import {products} from './seed/products.ts'
import {stores} from './seed/stores.ts'

/**
 * The products and stores, which change while the sandbox runs. Categories, brands and the like
 * never change, and stay in `seed/`.
 */
export const createCatalogueState = () => ({
  products: tableOf<Product>(products.map(product => ({...product}))),
  /** Products that their sellers have deleted. Only orders still read them. */
  removedProducts: new Map<string, Product>(),
  stores: tableOf<Store>(stores.map(store => ({...store}))),
  /** Product ids by member id, the latest first. */
  lastViewed: new Map<string, string[]>(),
  bannerClicks: [] as {bannerId: string; memberId: string}[],
})
