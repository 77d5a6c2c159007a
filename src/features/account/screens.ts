// In a browser, these screens are one download, which starts when the first of them opens. Only the
// route table may import this file: any other import could add them all to the first download of
// the app.
export {Account} from './home/Account'
export {ChangePassword} from './security/ChangePassword'
export {Profile} from './profile/Profile'
export {StoreDashboard} from './profile/StoreDashboard'
export {Arena} from './arena/Arena'
export {BurgerMenu} from './burger/BurgerMenu'
export {Setting} from './settings/unopened/Setting'
export {SettingMenu} from './settings/SettingMenu'
export {BadgesSetting} from './settings/toggles/BadgesSetting'
export {MarketplaceNftSetting, NotificationSetting} from './settings/toggles/NotificationSetting'
export {MarketDashboard} from './dashboard/MarketDashboard'
export {NFTDashboardTopTab} from './nft/NFTDashboardTopTab'
export {OthersNFT} from './nft/OthersNFT'
