// One download in a browser. Only the route table imports this file.
export {SellerComplaintList} from './SellerComplaintList'
