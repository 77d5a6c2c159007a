import {cell} from '@/core/state/cells'

export type ProductAttachment = {
  /** The variation: the only field that is sent with a message. */
  id: string
  product_name: string
  product_price_text: string
  product_photo: string
  master_percentage: number
  master_price_text: string
}

/** Goes with the next message. No member's cell: a guest fills it, and then signs in. */
export const aProductDetailChat = cell<ProductAttachment | null>('productDetailChat', null)
