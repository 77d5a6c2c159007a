import {Screen} from '@/ui/layout/Screen'

import {AnnouncementList} from './lists/AnnouncementList'
import {HubNotificationList} from './lists/HubNotificationList'
import {MarketNotificationList} from './lists/MarketNotificationList'

// Each list as a screen of its own, for the links of the legacy notification centre.

export const StoreNotificationScreen = () => (
  <Screen edges={['bottom']}>
    <MarketNotificationList side="seller" />
  </Screen>
)

export const HubNotificationScreen = () => (
  <Screen edges={['bottom']}>
    <HubNotificationList />
  </Screen>
)

export const AnnouncementScreen = () => (
  <Screen edges={['bottom']}>
    <AnnouncementList />
  </Screen>
)
