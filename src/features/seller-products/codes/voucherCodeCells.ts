import {memberCell} from '@/core/state/cells'

/** The codes of the variation in the editor's form. They reach the server with the product. */
export const aListVoucherValue = memberCell<string[]>('listVoucherValue', [])
