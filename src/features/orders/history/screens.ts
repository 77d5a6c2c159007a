// The route table imports this file lazily, so a browser downloads the screen only when it is first
// opened. Don't import it anywhere else: that could download the screen earlier.
export {TransactionHistoryScreen} from './TransactionHistoryScreen'
