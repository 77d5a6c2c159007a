// The home doesn't need these screens. A browser downloads them together when the first one opens.

export {AllProduct} from './classic/AllProduct'
export {BrandDetail} from './classic/BrandDetail'
export {CategoryDetail} from './classic/CategoryDetail'
export {AllBrand} from './search/AllBrand'
export {ListSearchProduct} from './search/ListSearchProduct'
export {SearchProduct} from './search/SearchProduct'
