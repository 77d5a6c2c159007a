import {memberCell} from '@/core/state/cells'
import {TransactionStatus} from '@/shared/order/records'

/** The tabs of the store's orders. */
export const defaultCategories: {name: string; status?: string}[] = [
  {name: 'Semua'},
  {name: 'Perlu Diproses', status: TransactionStatus.processing},
  {name: 'Dikirim', status: TransactionStatus.sent},
  {name: 'Selesai', status: TransactionStatus.done},
  {name: 'Dibatalkan', status: TransactionStatus.cancelled},
  {name: 'Dikomplain', status: TransactionStatus.complained},
]

/**
 * The chosen tab, as an index of `defaultCategories`. Set it before you open "SellerTransaction".
 */
export const aSelectedCategoryTransactionData = memberCell('selectedCategoryTransactionData', 1)
