import {each, number, optionalText, record, text, type Shaped} from '@/core/api/shape'
import {cell, memberCell} from '@/core/state/cells'

/** A product in a message. Its `id` is that of the variation. */
export const productAttachmentShape = record({
  ...each(text, 'id', 'product_name', 'product_photo', 'product_price_text', 'master_price_text'),
  master_percentage: number,
  brand_name: optionalText,
})
export type ProductAttachment = Shaped<typeof productAttachmentShape>

/** One item of an order, attached to a message. */
export const orderAttachmentShape = record({
  ...each(text, 'id', 'transaction_code', 'transaction_status', 'transaction_status_text'),
  product_photo: text,
})
export type OrderAttachment = Shaped<typeof orderAttachmentShape>

export type Attachments = {order?: OrderAttachment; product?: ProductAttachment}

/** `ownerId` is the owner of the product's store. Only a chat with them may attach the product. */
type WaitingProduct = ProductAttachment & {ownerId: string}

/**
 * The product to attach in the next conversation. Not a `memberCell`, so that it survives a guest's
 * sign-in.
 */
export const aProductDetailChat = cell<WaitingProduct | null>('productDetailChat', null)

/** The order to attach in the conversation that opens next. */
export const aTransactionDetailChat = memberCell<OrderAttachment | null>(
  'transactionDetailChat',
  null,
)
