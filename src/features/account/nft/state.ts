import {cell, memberCell} from '@/core/state/cells'

import type {SettingTabItem} from '../settings/settingMenus'

const defaultMarketplaceNftSettingNavigator: readonly SettingTabItem[] = [
  {name: 'Keamanan', lastItem: false},
  {name: 'Penawaran', lastItem: true},
]

export const fetchMarketplaceNftSettingNavigator = () => defaultMarketplaceNftSettingNavigator

/** The tab of the NFT settings that was chosen last. */
export const aMarketplaceNftSettingNavigator = cell('marketplaceNftSettingNavigator', 'Keamanan')

export const aNFTType = memberCell('aNFTTypes', 'Collected')
export const aSelectedContractNFT = memberCell<'Single Contract' | 'Multiple Contract'>(
  'aSelectedContract',
  'Single Contract',
)
