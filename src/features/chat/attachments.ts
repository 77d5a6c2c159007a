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
 * One item of an order, as a chat message shows it. A message is sent with the item's `id` alone;
 * the server adds the rest.
 */
export const orderAttachmentShape = record({
  ...each(text, 'id', 'transaction_code', 'transaction_status', 'transaction_status_text'),
  product_photo: text,
})
export type OrderAttachment = Shaped<typeof orderAttachmentShape>

export type Attachments = {order?: OrderAttachment; product?: ProductAttachment}

/**
 * The product is attached only in a chat with `ownerId`, the owner of its store. A guest may cancel
 * the sign-in and later open the chat of another store.
 */
type WaitingProduct = ProductAttachment & {ownerId: string}

/**
 * The product to attach in the conversation that opens next. It is not a `memberCell`, so that a
 * guest's choice is still there after the sign-in.
 */
export const aProductDetailChat = cell<WaitingProduct | null>('productDetailChat', null)

/** The order to attach in the conversation that opens next. */
export const aTransactionDetailChat = memberCell<OrderAttachment | null>(
  'transactionDetailChat',
  null,
)
