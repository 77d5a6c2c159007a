/*
 * Exports Firebase's push where `loadVendor` supplies it, and otherwise builds push over HTTP with
 * Expo's notifications as the tray. What `showInTray` stores in a notification is what
 * `takeTappedMessage` later parses, both for the tap that started the app and for taps while it
 * runs.
 */
import * as Notifications from 'expo-notifications'

import {followEvents} from '../common/http/followEvents'
import {parseRecord, textOf} from '../common/json'
import {loadVendor} from '../common/loadVendors'
import {
  hasNotificationPermission,
  requestNotificationPermission,
} from '../localNotifier/notificationPermission'
import type {Push} from './contract'
import {createHttpPush} from './http'
import {toPushMessage} from './pushMessage'

/**
 * The push message behind a tapped notification. Null for a notification of `localNotifier`, which
 * holds none.
 */
function takeTappedMessage(response: Notifications.NotificationResponse | null) {
  const sent = parseRecord(textOf(response?.notification.request.content.data?.push))
  if (!sent) return null
  // Cleared only after a push was found. A tap that the listener has handled is then not found
  // again by `getInitialMessage`.
  Notifications.clearLastNotificationResponse()
  return toPushMessage(sent)
}

const createPushWithoutVendor = () =>
  createHttpPush({
    requestPermission: requestNotificationPermission,
    isPermitted: hasNotificationPermission,
    getInitialMessage: async () => takeTappedMessage(Notifications.getLastNotificationResponse()),
    showInTray({notification, data}) {
      // In the JSON, `title` and `body` lie beside `data`, not under `notification`, because
      // `toPushMessage` expects them there.
      Notifications.scheduleNotificationAsync({
        content: {...notification, data: {push: JSON.stringify({...notification, data})}},
        trigger: null,
      }).catch(() => {})
    },
    onTrayTap(listener) {
      const subscription = Notifications.addNotificationResponseReceivedListener(response => {
        const message = takeTappedMessage(response)
        if (message) listener(message)
      })
      return () => subscription.remove()
    },
    followEvents,
  })

export const push: Push = loadVendor.messaging()?.firebasePush ?? createPushWithoutVendor()
