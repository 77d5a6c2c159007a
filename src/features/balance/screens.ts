// A browser downloads these screens together when the first one opens. Only the route table may
// import this file: other imports could add the screens to the app's first download.
export {Balance} from './coin-wallet/history/Balance'
export {PaymentConfirmationTopUp} from './coin-wallet/top-up/PaymentConfirmationTopUp'
export {TopUp} from './coin-wallet/top-up/TopUp'
export {SellerBalanceHistory} from './store-balance/SellerBalanceHistory'
export {BankAccountForm} from './withdrawal/member/BankAccountForm'
export {WithdrawalAmountForm} from './withdrawal/member/WithdrawalAmountForm'
export {SellerWithdrawalForm} from './withdrawal/seller/SellerWithdrawalForm'
