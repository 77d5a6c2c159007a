import {each, number, optionalText, record, text, type Shaped} from '@/core/api/shape'
import {cell, memberCell} from '@/core/state/cells'

/** Its `id` is the variation's, and the only field that is sent with a message. */
export const productAttachmentShape = record({
  ...each(text, 'id', 'product_name', 'product_photo', 'product_price_text', 'master_price_text'),
  master_percentage: number,
  brand_name: optionalText,
})
export type ProductAttachment = Shaped<typeof productAttachmentShape>

/** Its `id` is the order item's, and the only field that is sent with a message. */
export const orderAttachmentShape = record({
  ...each(text, 'id', 'transaction_code', 'transaction_status', 'transaction_status_text'),
  product_photo: text,
})
export type OrderAttachment = Shaped<typeof orderAttachmentShape>

/** What goes with the next message of one conversation. */
export type Attachments = {order?: OrderAttachment; product?: ProductAttachment}

/** A guest may give up the sign-in, so the product names the one conversation that it waits for. */
type WaitingProduct = ProductAttachment & {ownerId: string}

/** For the conversation that opens next. No member's cell: a guest fills it, and then signs in. */
export const aProductDetailChat = cell<WaitingProduct | null>('productDetailChat', null)

/** For the conversation that opens next. */
export const aTransactionDetailChat = memberCell<OrderAttachment | null>(
  'transactionDetailChat',
  null,
)
