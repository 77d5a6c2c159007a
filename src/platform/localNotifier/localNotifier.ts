import {showBrowserNotification} from './browserNotifications'
import type {LocalNotifier} from './contract'

export const localNotifier: LocalNotifier = {
  // No permission is asked for here, since browsers distrust a page that asks as it opens.
  // `push.requestPermission` asks after the sign-in.
  configure: async () => {},
  createOrUpdateChannel: async () => {},
  show: async ({title, message}) => showBrowserNotification(title, message),
}
