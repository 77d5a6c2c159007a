import {showBrowserNotification} from './browser/notifications'
import type {LocalNotifier} from './contracts/localNotifier'

export const localNotifier: LocalNotifier = {
  // Browsers punish a page that asks as it opens; the push permission asks after a sign-in.
  configure: async () => {},
  createOrUpdateChannel: async () => {},
  show: async ({title, message}) => showBrowserNotification(title, message),
}
