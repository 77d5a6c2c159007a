// A browser downloads these screens as one, when the first opens.
export {SellerComplaintList} from './SellerComplaintList'
