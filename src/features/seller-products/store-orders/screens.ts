// A browser downloads these screens as one, when the first opens.
export {TransactionDetailStoreScreen} from './detail/TransactionDetailStoreScreen'
export {SellerTransactionScreen} from './list/SellerTransactionScreen'
