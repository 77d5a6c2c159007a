// One download in a browser. Only the route table imports this file.
export {SellerSetting} from './classic/SellerSetting'
export {MarketplaceSetting} from './MarketplaceSetting'
