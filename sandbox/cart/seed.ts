import {rowOf, tableOf, type Product} from '../catalogue/model.ts'
import {CATEGORY} from '../catalogue/seed/categories.ts'
import {products} from '../catalogue/seed/products.ts'
import {stores} from '../catalogue/seed/stores.ts'

const storesById = tableOf(stores)
const isOpen = (product: Product) => rowOf(storesById, product.storeId).isOpen

const isOrdinary = ({price, minOrder, pictures}: Product) =>
  price >= 25_000 && price <= 120_000 && minOrder === 1 && pictures.length > 0

const isPlentiful = (product: Product) => isOpen(product) && product.stock > 20

function bestSeller(isWanted: (product: Product) => boolean) {
  const candidates = products.filter(product => isOrdinary(product) && isWanted(product))
  return candidates.reduce((best, product) => (product.sold > best.sold ? product : best))
}

const instant = bestSeller(product => isPlentiful(product) && product.isInstant)

/**
 * One product for each case that the cart treats differently. These are the products as seeded:
 * each sandbox has its own copies, whose stock and price may have changed.
 */
export const demoGoods = {
  /** A voucher: the buyer writes no note, and gets the codes at once. */
  instant,
  /** Needs a note from the buyer, such as a player id, and has a discount. */
  kilat: bestSeller(
    product => isPlentiful(product) && product.isKilat && product.price < product.listPrice,
  ),
  /**
   * Needs a note from the buyer, has no service fee, and is sold by the same store as `instant`.
   */
  plain: bestSeller(
    product =>
      isPlentiful(product) &&
      product.storeId === instant.storeId &&
      !product.isKilat &&
      ![CATEGORY.voucher, CATEGORY.accounts].includes(product.categoryId),
  ),
  soldOut: bestSeller(product => isOpen(product) && product.stock === 0),
  ofClosedStore: bestSeller(product => !isOpen(product) && product.stock > 0),
}

/** The demo buyer's cart. Its ticked lines can be paid for at once. */
export const demoCart = [
  {productId: demoGoods.instant.id},
  {productId: demoGoods.plain.id, isChecked: false},
  {productId: demoGoods.kilat.id, qty: 2, note: 'BudiGG, ID 70012345'},
  {productId: demoGoods.soldOut.id, isChecked: false},
  {productId: demoGoods.ofClosedStore.id, isChecked: false},
]
