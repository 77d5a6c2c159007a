// A browser downloads these as one, when the first opens.

export {ProductDetail} from './detail/ProductDetail'
export {ReportReasonProduct} from './detail/report/ReportReasonProduct'
export {Store} from './store/Store'
export {Wishlist} from './wishlist/Wishlist'
