// In a browser, these screens are one download, which starts when the first of them opens.

export {NotificationScreen} from './centre/NotificationScreen'
export {NotifTopTab} from './centre/NotifTopTab'
export {AnnouncementScreen, HubNotificationScreen, StoreNotificationScreen} from './listScreens'
