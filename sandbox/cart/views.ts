/*
 * Turns baskets and purchases into the records that the app's cart and checkout screens read.
 * `storeGroups` gathers lines under their stores, and `sortedCart` calls it once for each of its
 * three lists. The checkout and promo records start from purchases instead, and share their
 * service fee fields with the cart. Prices and stock are looked up in the sandbox's state at each
 * call, since a line refers to its product by id.
 */
import {rowOf, type Product, type Store} from '../catalogue/model.ts'
import {categories} from '../catalogue/seed/categories.ts'
import {productListItem, productPhoto} from '../catalogue/views.ts'
import {addressOf, type Call} from '../frame/area.ts'
import {withThousands} from '../frame/formats.ts'
import {priceOf, type Purchase} from '../orders/book.ts'
import {feeFields, paymentList} from '../payment/views.ts'
import {descriptionOf} from '../product/seed/descriptions.ts'
import {isWished} from '../product/wishlist.ts'
import {productOf, purchasesOf, storeOfLine, type Basket, type Line} from './basket.ts'
import {costOf, needsNote, serviceFeeOf} from './rules.ts'

const noteHint = (product: Product) =>
  needsNote(product) ? 'Masukkan Nickname, User ID dan Server' : 'Catatan untuk penjual'

/**
 * Joins the line's own quantity, tick and note with its product's current data. Price texts and
 * badges come from `productListItem`, so that a cart line agrees with the listings. The
 * transaction fields belong to the basket and repeat on each of its lines. Only a buy-now basket
 * adds a subtotal: a price of 30,000 and a quantity of 2 give 60,000.
 */
function lineRecord(c: Call, basket: Basket, line: Line) {
  const product = productOf(c.var.state, line)
  const listed = productListItem(c, product)
  return {
    id: line.id,
    product_variation_id: product.id,
    variation_slug: product.slug,
    product_name: product.name,
    product_photo: productPhoto(c, product),
    product_description: descriptionOf(product),
    product_category_name: rowOf(categories, product.categoryId).name,
    brand_id: product.brandId,
    brand_name: listed.brand_name,
    product_price: product.price,
    product_price_text: listed.variation_price_text,
    master_price: product.listPrice,
    master_price_text: listed.master_price_text,
    master_percentage: listed.master_percentage,
    product_qty: line.qty,
    product_qty_text: withThousands(line.qty),
    product_stock: String(product.stock),
    checked: line.isChecked ? '1' : '0',
    notes: line.note,
    productdetail_placeholder: noteHint(product),
    status_product_instant: listed.status_product_instant,
    status_product_tenmin: listed.status_product_tenmin,
    variation_tenmin_status: listed.variation_tenmin_status,
    wishlist_status: isWished(c.var.state, basket.memberId, product.id) ? 1 : 0,
    transaction_id: basket.handOff.id,
    transaction_date: basket.handOff.date,
    transaction_signature: basket.handOff.signature,
    ...(basket.kind === 'buyNow' && {transaction_subtotal: product.price * line.qty}),
  }
}

/**
 * `lines` holds this store's share of the basket, not the whole of it, so `check_all` and `isLast`
 * speak of one store. `every` would call an empty list ticked, but `storeGroups` takes its stores
 * from the lines themselves. A closed store's total is 0, whatever its lines cost.
 */
const storeRecord = (c: Call, basket: Basket, store: Store, lines: Line[]) => ({
  store_id: store.id,
  store_i: store.id,
  store_name: store.name,
  store_photo: addressOf(c, store.logo),
  store_url: store.slug,
  store_status: store.isOpen ? '1' : '0',
  check_all: lines.every(line => line.isChecked) ? 1 : 0,
  store_total: store.isOpen ? priceOf(purchasesOf(c.var.state, lines)) : 0,
  products: lines.map((line, index) => ({
    ...lineRecord(c, basket, line),
    isLast: index === lines.length - 1,
  })),
})

/**
 * The lines grouped by store, sold-out ones included. The older cart screen and buy-now use them.
 */
export function storeGroups(c: Call, basket: Basket, lines = basket.lines) {
  const storeOf = (line: Line) => storeOfLine(c.var.state, line)
  // The Set keeps stores in the order in which their lines first appear: lines of stores A, B, A
  // give A with two lines, then B with one. Stores are compared by identity, so `storeOfLine` has
  // to return the same object for the same store each time.
  return Array.from(new Set(lines.map(storeOf)), store =>
    storeRecord(
      c,
      basket,
      store,
      lines.filter(line => storeOf(line) === store),
    ),
  )
}

export function serviceFeeFields(purchases: Purchase[]) {
  const {fee, usualFee} = serviceFeeOf(purchases)
  return {layanan_fee: fee, layanan_streak_fee: usualFee}
}

/**
 * The cart for the newer cart screen, which shows sold-out products and closed stores in lists of
 * their own.
 */
export function sortedCart(c: Call, basket: Basket) {
  const {state} = c.var
  // A closed store outweighs missing stock: its sold-out products go to `closed`, not to
  // `soldOut`. Each remainder is taken by exclusion, so a line lands in exactly one list. The
  // service fee counts the ready lines alone.
  const open = basket.lines.filter(line => storeOfLine(state, line).isOpen)
  const closed = basket.lines.filter(line => !open.includes(line))
  const ready = open.filter(line => productOf(state, line).stock > 0)
  const soldOut = open.filter(line => !ready.includes(line))
  return {
    ready_stock: storeGroups(c, basket, ready),
    out_of_stock: storeGroups(c, basket, soldOut),
    store_closed: storeGroups(c, basket, closed),
    layanan_fee: [serviceFeeFields(purchasesOf(state, ready))],
  }
}

/** `transaction_total` includes the fees, but no promo: the app subtracts that by itself. */
export const checkoutRecord = (c: Call, code: string, purchases: Purchase[]) =>
  paymentList(c, method => {
    // Worked out anew for each payment method, as the charges differ. Goods for 25,000 with one
    // Kilat product come to 26,000; an admin fee of 2,500 would make the total "28500.00".
    const {adminFee, cashback, total} = costOf(purchases, method)
    return {
      ...feeFields(adminFee),
      ...serviceFeeFields(purchases),
      cashback,
      transaction_code: code,
      transaction_total: total.toFixed(2),
    }
  })

export const appliedPromoRecord = (promo: NonNullable<Basket['promo']>, purchases: Purchase[]) => ({
  voucher_code: promo.code,
  voucher_money: String(promo.discount),
  voucher_money_text: withThousands(promo.discount),
  ...serviceFeeFields(purchases),
})
