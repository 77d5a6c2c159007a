import {openRoute, pushRoute} from '@/core/navigation/openRoute'
import {writeCell} from '@/core/state/cells'
import {aSelectedCategoryTransactionData} from '@/features/seller-products/store-orders/orderTabs'

/** Indexes of the tabs in the list of the store's orders. */
export const ORDER_TAB = {all: 0, toProcess: 1, sent: 2, done: 3, complained: 5} as const

export function openStoreOrders(category: number) {
  writeCell(aSelectedCategoryTransactionData, category)
  pushRoute('SellerTransaction')
}

export const openProductsToRestock = () => openRoute('Product', {filterStock: '1'})
