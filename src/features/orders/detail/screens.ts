// A browser downloads this screen when it is first opened.

export {TransactionDetailScreen} from './TransactionDetailScreen'
