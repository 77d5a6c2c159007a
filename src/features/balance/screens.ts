// In a browser, these screens are one download, which starts when the first of them opens. Only the
// route table may import this file: any other import could add them all to the first download of
// the app.
export {Balance} from './coin-wallet/history/Balance'
export {PaymentConfirmationTopUp} from './coin-wallet/top-up/PaymentConfirmationTopUp'
export {TopUp} from './coin-wallet/top-up/TopUp'
export {SellerBalanceHistory} from './store-balance/SellerBalanceHistory'
export {BankAccountForm} from './withdrawal/member/BankAccountForm'
export {WithdrawalAmountForm} from './withdrawal/member/WithdrawalAmountForm'
export {SellerWithdrawalForm} from './withdrawal/seller/SellerWithdrawalForm'
