import {showBrowserNotification} from './browserNotifications'
import type {LocalNotifier} from './contract'

export const localNotifier: LocalNotifier = {
  // Browsers distrust a page that asks for a permission as it opens, so `push.requestPermission`
  // asks later.
  configure: async () => {},
  createOrUpdateChannel: async () => {},
  show: async ({title, message}) => showBrowserNotification(title, message),
}
