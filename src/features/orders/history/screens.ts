// One download in a browser. Only the route table imports this file.
export {TransactionHistoryScreen} from './TransactionHistoryScreen'
