// The route table imports this file lazily, so a browser downloads these screens only when the
// first of them opens.
export {CheckoutBuyNow} from './buyNow/CheckoutBuyNow'
export {Cart} from './Cart'
export {Checkout} from './checkout/Checkout'
export {Promocode} from './promo/screen/Promocode'
export {PaymentConfirmation} from './result/PaymentConfirmation'
export {PaymentResultScreen} from './result/PaymentResultScreen'
