// A browser downloads these screens as one, when the first opens.

export {Cart} from './Cart'
export {Promocode} from './promo/screen/Promocode'
export {CheckoutBuyNow} from './buyNow/CheckoutBuyNow'
export {PaymentConfirmation} from './result/PaymentConfirmation'
export {PaymentResultScreen} from './result/PaymentResultScreen'
