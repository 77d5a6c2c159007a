// A browser downloads these screens together when the first one opens.
export {TransactionDetailStoreScreen} from './detail/TransactionDetailStoreScreen'
export {SellerTransactionScreen} from './list/SellerTransactionScreen'
