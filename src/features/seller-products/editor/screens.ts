export {AddProductForm} from './product/AddProductForm'
export {AddProductVariationForm} from './variation/AddProductVariationForm'
export {VariationListScreen} from './variationList/VariationListScreen'
