// The route table imports this file lazily, so a browser downloads these screens only when the
// first of them opens.
export {Balance} from './coin-wallet/history/Balance'
export {PaymentConfirmationTopUp} from './coin-wallet/top-up/PaymentConfirmationTopUp'
export {TopUp} from './coin-wallet/top-up/TopUp'
export {SellerBalanceHistory} from './store-balance/SellerBalanceHistory'
export {BankAccountForm} from './withdrawal/member/BankAccountForm'
export {WithdrawalAmountForm} from './withdrawal/member/WithdrawalAmountForm'
export {SellerWithdrawalForm} from './withdrawal/seller/SellerWithdrawalForm'
