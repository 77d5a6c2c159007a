// The screens that the home does not need. A browser downloads them as one, when the first opens.

export {AllBrand} from './search/AllBrand'
export {SearchProduct} from './search/SearchProduct'
