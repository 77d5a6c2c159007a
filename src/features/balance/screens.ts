// One download in a browser. Only the route table imports this file.
export {Balance} from './coin-wallet/history/Balance'
export {PaymentConfirmationTopUp} from './coin-wallet/top-up/PaymentConfirmationTopUp'
export {TopUp} from './coin-wallet/top-up/TopUp'
export {SellerBalanceHistory} from './store-balance/SellerBalanceHistory'
export {BankAccountForm} from './withdrawal/member/BankAccountForm'
export {WithdrawalAmountForm} from './withdrawal/member/WithdrawalAmountForm'
export {SellerWithdrawalForm} from './withdrawal/seller/SellerWithdrawalForm'
