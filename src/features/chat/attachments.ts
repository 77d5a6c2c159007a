import {each, number, optionalText, record, text, type Shaped} from '@/core/api/shape'
import {cell, memberCell} from '@/core/state/cells'

/**
 * A product in a message. Its `id` is the variation's. A message is sent with this `id` alone; the
 * other fields are for the card.
 */
export const productAttachmentShape = record({
  ...each(text, 'id', 'product_name', 'product_photo', 'product_price_text', 'master_price_text'),
  master_percentage: number,
  brand_name: optionalText,
})
export type ProductAttachment = Shaped<typeof productAttachmentShape>

/**
 * One item of an order, as a chat message shows it. `id` is the item's id. It is all that is sent
 * with a new message; the server adds the other fields.
 */
export const orderAttachmentShape = record({
  ...each(text, 'id', 'transaction_code', 'transaction_status', 'transaction_status_text'),
  product_photo: text,
})
export type OrderAttachment = Shaped<typeof orderAttachmentShape>

/** What goes with the next message of one conversation. */
export type Attachments = {order?: OrderAttachment; product?: ProductAttachment}

/**
 * `ownerId` is the owner of the product's store. The product is attached only in a chat with this
 * owner. Otherwise, a guest who cancels the sign-in could later send it to another store.
 */
type WaitingProduct = ProductAttachment & {ownerId: string}

/**
 * The product to attach in the conversation that opens next. A guest chooses it before signing in.
 * A `memberCell` would be emptied by the sign-in, so this is a plain cell.
 */
export const aProductDetailChat = cell<WaitingProduct | null>('productDetailChat', null)

/** The order to attach in the conversation that opens next. */
export const aTransactionDetailChat = memberCell<OrderAttachment | null>(
  'transactionDetailChat',
  null,
)
