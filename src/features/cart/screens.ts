// A browser downloads these screens as one, when the first opens.

export {CheckoutBuyNow} from './buyNow/CheckoutBuyNow'
export {Cart} from './Cart'
export {Checkout} from './checkout/Checkout'
export {Promocode} from './promo/screen/Promocode'
export {PaymentConfirmation} from './result/PaymentConfirmation'
export {PaymentResultScreen} from './result/PaymentResultScreen'
