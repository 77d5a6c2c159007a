// The route table imports this file lazily, so a browser downloads these screens only when the
// first of them opens.
export {SellerSetting} from './classic/SellerSetting'
export {MarketplaceSetting} from './MarketplaceSetting'
