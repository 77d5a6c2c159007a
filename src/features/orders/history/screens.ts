// The route table imports this file lazily, so a browser downloads the screen only when it is first
// opened.
export {TransactionHistoryScreen} from './TransactionHistoryScreen'
