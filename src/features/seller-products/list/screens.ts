export {MyProductList} from './MyProductList'
