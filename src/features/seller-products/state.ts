import {memberCell} from '@/core/state/cells'

/**
 * What changes the store's goods outside the editor runs under a key below this one. The editor sends a
 * product as it was loaded, so its load waits for them all.
 */
export const GOODS_WRITES = 'ownGoods'

/** The PIN that was accepted before the voucher-code screens opened; their requests carry it. */
export const aVoucherPinVerification = memberCell('voucherPinVerification', '')
