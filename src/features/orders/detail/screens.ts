// A browser downloads this screen when it is first opened, so only the route table may import this
// file.

export {TransactionDetailScreen} from './TransactionDetailScreen'
