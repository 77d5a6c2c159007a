import {useCellValue} from '@/core/state/useCell'

import {SettingTabs} from '../SettingTabs'
import {
  aEditNotificationField,
  aEditNotificationMarketplaceField,
  aEditNotificationMarketplaceNFTField,
  aMarketplaceNftSettingNavigator,
  aNotificationNavigator,
  NFT_SETTING_TABS,
  NOTIFICATION_TABS,
} from './notificationSettings'
import {ToggleList} from './ToggleList'
import {ToggleScreen} from './ToggleScreen'

/** The checkboxes have no effect yet, and are all checked again after a change of tab. */
export function NotificationSetting() {
  const tab = useCellValue(aNotificationNavigator)

  return (
    <ToggleScreen>
      <SettingTabs names={NOTIFICATION_TABS} chosen={aNotificationNavigator} />
      <ToggleList key={tab} look="notice" table={tableOf(tab)} />
    </ToggleScreen>
  )
}

/** The settings of the NFT marketplace. Its two tabs show the same sample rows. */
export function MarketplaceNftSetting() {
  return (
    <ToggleScreen>
      <SettingTabs names={NFT_SETTING_TABS} chosen={aMarketplaceNftSettingNavigator} />
      <ToggleList look="notice" table={aEditNotificationField} />
    </ToggleScreen>
  )
}

function tableOf(tab: string) {
  if (tab === 'NFT') return aEditNotificationMarketplaceNFTField
  return tab === 'Marketplace' ? aEditNotificationMarketplaceField : aEditNotificationField
}
