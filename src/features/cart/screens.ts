// A browser downloads these screens together when the first one opens.

export {CheckoutBuyNow} from './buyNow/CheckoutBuyNow'
export {Cart} from './Cart'
export {Checkout} from './checkout/Checkout'
export {Promocode} from './promo/screen/Promocode'
export {PaymentConfirmation} from './result/PaymentConfirmation'
export {PaymentResultScreen} from './result/PaymentResultScreen'
