// A browser downloads these screens together, when the home is idle or when one of them opens.

export {ProductDetail} from './detail/ProductDetail'
export {ReportReasonProduct} from './detail/report/ReportReasonProduct'
export {Store} from './store/Store'
export {Wishlist} from './wishlist/Wishlist'
