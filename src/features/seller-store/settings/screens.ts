// The route table imports this file lazily, so a browser downloads these screens together when the
// first one opens.
export {SellerSetting} from './classic/SellerSetting'
export {MarketplaceSetting} from './MarketplaceSetting'
