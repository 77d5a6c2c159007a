import {demoGoods} from '../../cart/seed.ts'
import {VOUCHER_CATEGORY_ID, type Product} from '../../catalogue/model.ts'
import {cycle} from '../../catalogue/random.ts'
import {products} from '../../catalogue/seed/products.ts'
import {stores} from '../../catalogue/seed/stores.ts'

const DEMO_STORE_ID = '1'
const openStoreIds = new Set(stores.filter(store => store.isOpen).map(store => store.id))

// Seeded orders use other products than the demo cart, so that the cart's products keep the stock
// that the catalogue gives them.
const inDemoCart = new Set(Object.values(demoGoods).map(product => product.id))

const candidates = products.filter(
  ({id, storeId, stock, sold, minOrder}) =>
    openStoreIds.has(storeId) && !inDemoCart.has(id) && stock > 20 && sold > 0 && minOrder === 1,
)

const isPlain = (product: Product) => !product.isKilat && product.categoryId !== VOUCHER_CATEGORY_ID

/** From each store except the demo seller's, one product that `isWanted` accepts. */
function ofOtherStores(isWanted: (product: Product) => boolean) {
  const wanted = candidates
    .filter(({storeId, price}) => storeId !== DEMO_STORE_ID && price >= 15_000 && price <= 200_000)
    .filter(isWanted)
  return [...new Map(wanted.map(product => [product.storeId, product])).values()]
}

const shelf = (goods: Product[]) => (index: number) => cycle(goods, index).id

const ofDemoStore = (isWanted: (product: Product) => boolean) =>
  shelf(candidates.filter(each => each.storeId === DEMO_STORE_ID && isWanted(each)))

/**
 * The products in the seeded orders. Each function returns the id of its product number `index`,
 * and starts again after the last one.
 */
export const goods = {
  ofDemoStore: ofDemoStore(isPlain),
  voucherOfDemoStore: ofDemoStore(
    each => each.categoryId === VOUCHER_CATEGORY_ID && !each.isInstant,
  ),
  kilatOfDemoStore: ofDemoStore(each => each.isKilat),
  plain: shelf(ofOtherStores(isPlain)),
  kilat: shelf(ofOtherStores(product => product.isKilat)),
  // Only products with a small stock, since the first sale creates a code for every piece.
  instant: shelf(ofOtherStores(product => product.isInstant && product.stock < 80)),
}
