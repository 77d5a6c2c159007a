/*
 * Builds the records of orders and items that the app shows. `historyRow` and `orderRecord` start
 * from the same `orderHead`, and `orderRecord` adds an `itemRecord` for each item, which the
 * seller's views extend as well. Nothing is stored: status texts, totals and the time left are
 * worked out on each call.
 */
import {rowOf} from '../catalogue/model.ts'
import {brands} from '../catalogue/seed/taxonomy.ts'
import {productPhoto} from '../catalogue/views.ts'
import {addressOf, type Call} from '../frame/area.ts'
import {epochOf, flag, flipDate, withThousands} from '../frame/formats.ts'
import type {MethodKind} from '../payment/methods.ts'
import {logoPath} from '../payment/pictures.ts'
import {wayToPay} from '../payment/views.ts'
import {storeRating} from '../product/reviews.ts'
import {ordersOf} from './book.ts'
import {complaintAbout} from './complaints/model.ts'
import {deadlineOf, kilatDeadlineOf} from './deadlines.ts'
import {
  orderedProduct,
  STATUS_TEXT,
  statusOf,
  subtotalOf,
  transactionIdOf,
  type Order,
  type OrderItem,
  type Sale,
} from './model.ts'
import {storeOfSale} from './parties.ts'

/** "01-03-2025 14:05" */
export const shownTime = (time: string) => flipDate(time).slice(0, 16)

/** "1 Hari 23 Jam", and in the last day "5 Jam 12 Menit". */
function timeLeftUntil(deadline: string) {
  // Whole minutes, rounded down. With 2,870 minutes left there are 47 hours, shown as 1 day and 23
  // hours, and the other 50 minutes are dropped. With 312 minutes left it shows 5 hours and 12
  // minutes.
  const minutes = Math.floor((epochOf(deadline) - Date.now()) / 60_000)
  const hours = Math.floor(minutes / 60)
  if (hours < 24) return `${hours} Jam ${minutes % 60} Menit`
  return `${Math.floor(hours / 24)} Hari ${hours % 24} Jam`
}

/**
 * The order's status is derived from its items, so it follows them whenever one of them moves.
 */
const orderHead = (order: Order) => ({
  id_transaksi: transactionIdOf(order),
  id_pesanan: order.code,
  status_code: statusOf(order.items),
  status: STATUS_TEXT[statusOf(order.items)],
  tanggal_pesanan: shownTime(order.createdAt),
  tanggal_expired: shownTime(order.bill.expiresAt),
})

/**
 * Three items give the first name and "(+2 produk lain)", while a single item gives its name
 * alone. The list must have at least one item.
 */
const namesOf = ([first, ...others]: OrderItem[]) =>
  `${first?.name}${others.length > 0 ? ` (+${others.length} produk lain)` : ''}`

/**
 * This price is the bill's total, and not the sum of the goods that `orderRecord` calls `total`.
 */
export const historyRow = (order: Order) => ({
  ...orderHead(order),
  product: namesOf(order.items),
  payment_method_name: order.bill.method.name,
  price_text: withThousands(order.bill.total),
})

/** Whether an order's `bank_account` says where to pay: an account, a QR code or a link. */
const HAS_ACCOUNT: Record<MethodKind, boolean> = {
  balance: false,
  points: false,
  approval: false,
  airtime: false,
  account: true,
  qr: true,
  link: true,
}

export function orderRecord(c: Call, order: Order) {
  const {bill, items, discount} = order
  // `va_number` goes out only for the kinds marked in `HAS_ACCOUNT`. An order paid from the
  // balance gets an empty `bank_account`.
  const {link_type, va_number} = wayToPay(c, bill)
  // Compared by identity below, so `order` must be the row from the book and not a copy. If the
  // buyer has paid nothing yet, this is undefined and no order counts as the first.
  const firstPaid = ordersOf(c.var.state, order.buyerId).find(each => each.bill.status === 'paid')
  // `total` covers the goods alone, while `total_final_text` is what the bill asks for. The fees
  // and the discount are listed between them.
  return {
    ...orderHead(order),
    // 1 tells the app not to report the payment to its analytics service: it has done so already,
    // or the order was cancelled before it was paid.
    gtm: Number(order.isReported || bill.status === 'void'),
    first_transaction: Number(order === firstPaid),
    total: subtotalOf(items),
    total_text: withThousands(subtotalOf(items)),
    voucher_name: order.promoCode ?? '',
    voucher_val: discount,
    voucher_val_text: withThousands(discount),
    admin_fee_text: withThousands(order.adminFee),
    layanan_fee_text: withThousands(order.serviceFee),
    total_final_text: withThousands(bill.total),
    bank_name: bill.method.name,
    payment_method_image: addressOf(c, logoPath(bill.method)),
    link_type,
    bank_account: HAS_ACCOUNT[bill.method.kind] ? va_number : '',
    data_detail: items.map(item => itemRecord(c, {order, item})),
  }
}

/**
 * Name, price, note and the Instant and Kilat flags come from the order item, but the photo, the
 * brand and `variation_tenmin_status` come from the product. The two Kilat fields can therefore
 * differ, if the product has changed since the sale.
 */
export function itemRecord(c: Call, sale: Sale) {
  const {state} = c.var
  const {item} = sale
  const store = storeOfSale(state, sale)
  const product = orderedProduct(state, item)
  // Without a complaint both of its fields are null.
  const complaint = complaintAbout(state, item.id)
  // This deadline is shown as the time left and the Kilat one as a date and time. Each is null
  // when the item has no such deadline.
  const deadline = deadlineOf(item)
  const kilatDeadline = kilatDeadlineOf(item)
  // Each code is wrapped in an object of its own, and an item without codes sends null instead of
  // an empty list.
  const codes = item.codes.map(code => ({transaction_voucher_value: code}))
  return {
    transaction_detail_id: item.id,
    status_code: item.status,
    status: STATUS_TEXT[item.status],
    status_description: item.cancelReason,
    estimated: deadline ? timeLeftUntil(deadline) : null,
    review_status_code: flag(item.isReviewed),
    moderasi_id_transaction: complaint?.id ?? null,
    moderasi_code_transaction: complaint?.code ?? null,
    store_name: store.name,
    store_photo: addressOf(c, store.logo),
    store_rating: String(storeRating(state, store)),
    store_member_id: store.ownerId,
    product_id: product.id,
    product: item.name,
    brand_name: rowOf(brands, product.brandId).name,
    product_image: productPhoto(c, product),
    note: item.note,
    price_text: withThousands(item.price),
    qty: String(item.qty),
    subtotal_text: withThousands(subtotalOf([item])),
    transaction_voucher: codes.length > 0 ? codes : null,
    status_product_instant: flag(item.isInstant),
    status_product_tenmin: flag(item.isKilat),
    variation_tenmin_status: product.isKilat ? 'Aktif' : 'Tidak Aktif',
    product_kilat_timestamp: kilatDeadline ? flipDate(kilatDeadline) : null,
  }
}

/**
 * Carries the order's code and no item id, so two unreviewed items of one order share their
 * `transaction_code`.
 */
export function unreviewedRow(c: Call, {order, item}: Sale) {
  const product = orderedProduct(c.var.state, item)
  return {
    transaction_code: order.code,
    variation_name: item.name,
    variation_thumbnail: productPhoto(c, product),
    brand_name: rowOf(brands, product.brandId).name,
  }
}
