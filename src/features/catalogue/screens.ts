// The screens that the home does not need. A browser downloads them as one, when the first opens.

export {AllProduct} from './classic/AllProduct'
export {BrandDetail} from './classic/BrandDetail'
export {CategoryDetail} from './classic/CategoryDetail'
export {AllBrand} from './search/AllBrand'
export {ListSearchProduct} from './search/ListSearchProduct'
export {SearchProduct} from './search/SearchProduct'
