import {pushRoute} from '@/core/navigation/openRoute'

import type {ComplaintMessage} from '../api'

/** Shows all proofs of the complaint, beginning with this message's. */
export const openProof = (transactionId: string, message: ComplaintMessage) =>
  pushRoute('ComplaintImageView', {
    transaction_id: transactionId,
    currentImageId: message.resolusi_created,
    image: message.resolusi_image,
  })
