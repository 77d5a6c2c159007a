export {AfterInputVoucherAddProduct, CreateVoucherAddProduct} from './entry/localCodeScreens'
export {AfterInputVoucher, CreateVoucher} from './entry/storedCodeScreens'
export {LocalVoucherCodeList} from './stock/LocalVoucherCodeList'
export {Voucher} from './stock/Voucher'
