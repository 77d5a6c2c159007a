/*
 * Chooses the phone's push: Firebase's if the vendor module offers it, else one over HTTP that
 * uses Expo for its notifications. A message travels inside the notification as JSON under
 * `data.push`, and is read back from there when the notification is tapped.
 */
import * as Notifications from 'expo-notifications'
import type {Push} from './contracts/push'
import {createHttpPush} from './http/push'
import {parseRecord, textOf} from './support/json'
import {toPushMessage} from './support/pushMessage'
import {requestNotificationPermission} from './system/notificationPermission'
import {loadVendor} from './vendors/load'

/** The push behind a tapped notification; the app's other notifications carry none. */
function takeTappedMessage(response: Notifications.NotificationResponse | null) {
  const sent = parseRecord(textOf(response?.notification.request.content.data?.push))
  if (!sent) return null
  // Expo keeps the last response until it is cleared. Without this, `getInitialMessage` would
  // return the same tap on every call, even one that `onTrayTap` has passed on.
  Notifications.clearLastNotificationResponse()
  return toPushMessage(sent)
}

const createPushWithoutVendor = () =>
  createHttpPush({
    requestPermission: requestNotificationPermission,
    getInitialMessage: async () => takeTappedMessage(Notifications.getLastNotificationResponse()),
    showInTray({notification, data}) {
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
  })

export const push: Push = loadVendor.messaging()?.firebasePush ?? createPushWithoutVendor()
