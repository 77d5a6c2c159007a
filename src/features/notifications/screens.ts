// The route table imports this file lazily, so a browser downloads these screens only when the
// first of them opens.
export {NotificationScreen} from './centre/NotificationScreen'
export {NotifTopTab} from './centre/NotifTopTab'
export {AnnouncementScreen, HubNotificationScreen, StoreNotificationScreen} from './listScreens'
