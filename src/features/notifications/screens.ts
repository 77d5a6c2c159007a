// A browser downloads these as one, when the first opens.

export {NotificationScreen} from './centre/NotificationScreen'
export {NotifTopTab} from './centre/NotifTopTab'
export {AnnouncementScreen, HubNotificationScreen, StoreNotificationScreen} from './listScreens'
