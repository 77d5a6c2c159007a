import {memberCell} from '@/core/state/cells'

/**
 * The key of each task that changes the store's goods outside the product editor begins with this
 * text. The editor sends back even the fields that the seller didn't touch. So it waits for these
 * tasks before it loads a product, or saving would undo their changes.
 */
export const GOODS_WRITES = 'ownGoods'

/**
 * The PIN that the seller typed to open the voucher-code screens. Their requests have to send it.
 */
export const aVoucherPinVerification = memberCell('voucherPinVerification', '')
