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

/** "Notifikasi". The rows of a tab start on whenever it is chosen. */
export function NotificationSetting() {
  const tab = useCellValue(aNotificationNavigator)

  return (
    <ToggleScreen>
      <SettingTabs names={NOTIFICATION_TABS} chosen={aNotificationNavigator} />
      <ToggleList key={tab} look="notice" table={tableOf(tab)} />
    </ToggleScreen>
  )
}

/** "Marketplace NFT". Its tabs have no rows of their own. */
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
