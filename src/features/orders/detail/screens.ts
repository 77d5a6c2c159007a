// A browser downloads this screen when it is first opened. Only the route table may import this
// file: any other import could download the screen before it is needed.

export {TransactionDetailScreen} from './TransactionDetailScreen'
