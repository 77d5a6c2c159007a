import {demoGoods} from '../../cart/seed.ts'
import {VOUCHER_CATEGORY_ID, type Product} from '../../catalogue/model.ts'
import {cycle} from '../../catalogue/random.ts'
import {products} from '../../catalogue/seed/products.ts'
import {stores} from '../../catalogue/seed/stores.ts'

const DEMO_STORE_ID = '1'
const openStoreIds = new Set(stores.filter(store => store.isOpen).map(store => store.id))

// The goods of the demo cart keep the stock that the catalogue gives them.
const inDemoCart = new Set(Object.values(demoGoods).map(product => product.id))

const candidates = products.filter(
  ({id, storeId, stock, sold, minOrder}) =>
    openStoreIds.has(storeId) && !inDemoCart.has(id) && stock > 20 && sold > 0 && minOrder === 1,
)

const isPlain = (product: Product) => !product.isKilat && product.categoryId !== VOUCHER_CATEGORY_ID

/** One product for each other store that has such a thing. */
function elsewhere(isWanted: (product: Product) => boolean) {
  const wanted = candidates
    .filter(({storeId, price}) => storeId !== DEMO_STORE_ID && price >= 15_000 && price <= 200_000)
    .filter(isWanted)
  return [...new Map(wanted.map(product => [product.storeId, product])).values()]
}

const shelf = (goods: Product[]) => (index: number) => cycle(goods, index).id

const ofDemoStore = (isWanted: (product: Product) => boolean) =>
  shelf(candidates.filter(each => each.storeId === DEMO_STORE_ID && isWanted(each)))

/** Ids of the products that the seeded orders hold, by their place on a shelf. */
export const goods = {
  ofDemoStore: ofDemoStore(isPlain),
  voucherOfDemoStore: ofDemoStore(
    each => each.categoryId === VOUCHER_CATEGORY_ID && !each.isInstant,
  ),
  kilatOfDemoStore: ofDemoStore(each => each.isKilat),
  plain: shelf(elsewhere(isPlain)),
  kilat: shelf(elsewhere(product => product.isKilat)),
  // A small stock, since every code of it is made up when the first is sold.
  instant: shelf(elsewhere(product => product.isInstant && product.stock < 80)),
}
