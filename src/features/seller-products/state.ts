import {memberCell} from '@/core/state/cells'

/** The PIN that was accepted before the voucher-code screens opened; their requests carry it. */
export const aVoucherPinVerification = memberCell('voucherPinVerification', '')
