/*
 * Turns sales into the records that a seller reads: a short row for each item, and one full record
 * for an order. The full record splits the amounts of the whole order by the store's share of the
 * goods, and its lines extend the `itemRecord` that buyers' orders use too.
 */
import type {Call} from '../../frame/area.ts'
import {flag, withThousands} from '../../frame/formats.ts'
import type {State} from '../../state.ts'
import {
  needsCodes,
  STATUS_TEXT,
  statusOf,
  subtotalOf,
  type Order,
  type OrderItem,
  type Sale,
} from '../model.ts'
import {partyOf} from '../parties.ts'
import {itemRecord, shownTime} from '../views.ts'

export const saleRow = (state: State, {order, item}: Sale) => ({
  id_pesanan: order.code,
  id_order: order.code,
  product: item.name,
  status_code: item.status,
  member_name: partyOf(state, {order, item}, 'member').name,
  payment_method_name: order.bill.method.name,
  created: order.createdAt,
  price: subtotalOf([item]),
})

/** An order cut down to one store's items, with their share of its promo and of its admin fee. */
export function storeOrderRecord(c: Call, order: Order, items: OrderItem[]) {
  const lines = items.map(item => lineRecord(c, {order, item}))
  const subtotal = subtotalOf(items)
  // With goods of 30,000 in an order of 120,000, a discount of 15,000 gives this store 3,750. The
  // result is rounded to a whole number.
  const shareOf = (amount: number) => Math.round((amount * subtotal) / subtotalOf(order.items))
  const [discount, adminFee] = [shareOf(order.discount), shareOf(order.adminFee)]
  // The final total leaves out the order's service fee. All lines have the same buyer, so the
  // first one supplies the name.
  return {
    id_pesanan: order.code,
    member_name: lines[0]?.member_name,
    tanggal_pesanan: shownTime(order.createdAt),
    status: STATUS_TEXT[statusOf(items)],
    total_text: withThousands(subtotal),
    voucher_val: discount,
    voucher_val_text: withThousands(discount),
    bank_name: order.bill.method.name,
    admin_fee_text: withThousands(adminFee),
    merchant_fee_text: '0',
    total_final_text: withThousands(subtotal - discount + adminFee),
    data_detail: lines,
  }
}

/**
 * The seller's fields follow the spread, so they would win over shared fields of the same name.
 */
function lineRecord(c: Call, sale: Sale) {
  const {state} = c.var
  const buyer = partyOf(state, sale, 'member')
  return {
    ...itemRecord(c, sale),
    order_code: `TRX${sale.item.id}`,
    member_id: buyer.member.id,
    member_name: buyer.name,
    is_voucher_status: flag(needsCodes(state, sale.item)),
  }
}
