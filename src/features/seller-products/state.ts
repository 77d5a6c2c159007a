import {memberCell} from '@/core/state/cells'

/**
 * Key prefix of the tasks that change the store's goods outside the product editor. The editor
 * loads a product only after they have ended: it saves every field, so with older data it would
 * undo their changes.
 */
export const GOODS_WRITES = 'ownGoods'

/** The PIN that the seller typed. Every request about the stock of voucher codes needs it. */
export const aVoucherPinVerification = memberCell('voucherPinVerification', '')
