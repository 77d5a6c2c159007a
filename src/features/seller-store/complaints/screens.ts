// A browser downloads this screen when it is first opened.
export {SellerComplaintList} from './SellerComplaintList'
