// One download in a browser. Only the route table imports this file.
export {TransactionDetailStoreScreen} from './detail/TransactionDetailStoreScreen'
export {SellerTransactionScreen} from './list/SellerTransactionScreen'
