import {memberCell} from '@/core/state/cells'

/**
 * The task keys of all writes that change the store's goods outside the editor begin with this. The
 * editor sends a product as it was loaded, so it waits for these writes before it loads one.
 */
export const GOODS_WRITES = 'ownGoods'

/** The PIN that was accepted before the voucher-code screens opened; their requests carry it. */
export const aVoucherPinVerification = memberCell('voucherPinVerification', '')
