// The route table imports this file lazily, so a browser downloads these screens only when the
// first of them opens.
export {AllProduct} from './classic/AllProduct'
export {BrandDetail} from './classic/BrandDetail'
export {CategoryDetail} from './classic/CategoryDetail'
export {AllBrand} from './search/AllBrand'
export {ListSearchProduct} from './search/ListSearchProduct'
export {SearchProduct} from './search/SearchProduct'
