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

/** Goes with the next message. No member's cell: a guest fills it, and then signs in. */
export const aProductDetailChat = cell<ProductAttachment | null>('productDetailChat', null)

/** Goes with the next message. */
export const aTransactionDetailChat = memberCell<OrderAttachment | null>(
  'transactionDetailChat',
  null,
)
