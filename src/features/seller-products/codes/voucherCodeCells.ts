import {memberCell} from '@/core/state/cells'

/**
 * The codes of the variation in the editor's form. They are sent to the server together with the
 * product.
 */
export const aListVoucherValue = memberCell<string[]>('listVoucherValue', [])
