// A browser downloads these screens as one, when the first opens.
export {SellerSetting} from './classic/SellerSetting'
export {MarketplaceSetting} from './MarketplaceSetting'
