import {memberCell} from '@/core/state/cells'

/**
 * Key prefix of tasks that change goods outside the editor. The editor waits for them before
 * loading.
 */
export const GOODS_WRITES = 'ownGoods'

/** The PIN that the seller typed. Every request about the stock of voucher codes needs it. */
export const aVoucherPinVerification = memberCell('voucherPinVerification', '')
