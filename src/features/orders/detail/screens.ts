// A browser downloads this screen when it first opens.

export {TransactionDetailScreen} from './TransactionDetailScreen'
