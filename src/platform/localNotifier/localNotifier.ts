import {showBrowserNotification} from './browserNotifications'
import type {LocalNotifier} from './contract'

export const localNotifier: LocalNotifier = {
  // Browsers punish a page that asks as it opens; the push permission asks after a sign-in.
  configure: async () => {},
  createOrUpdateChannel: async () => {},
  show: async ({title, message}) => showBrowserNotification(title, message),
}
