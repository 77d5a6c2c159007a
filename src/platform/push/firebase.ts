import * as Messaging from '@react-native-firebase/messaging'

import {requestNotificationPermission} from '../localNotifier/notificationPermission'
import type {Push, PushMessage} from './contract'
import {toPushMessage} from './pushMessage'

const messaging = Messaging.getMessaging()

const toMessage = ({notification, data}: Messaging.RemoteMessage) =>
  toPushMessage({...notification, data})

// Set at load: a message may wake the app's code while no screen is mounted.
const backgroundHandlers = new Set<(message: PushMessage) => unknown>()
Messaging.setBackgroundMessageHandler(messaging, message =>
  Promise.allSettled([...backgroundHandlers].map(async handle => handle(toMessage(message)))),
)

export const firebasePush: Push = {
  // The messaging library's own request doesn't show Android's prompt.
  requestPermission: requestNotificationPermission,
  getToken: () => Messaging.getToken(messaging),
  deleteToken: () => Messaging.deleteToken(messaging),
  async getInitialMessage() {
    const message = await Messaging.getInitialNotification(messaging)
    return message && toMessage(message)
  },
  onOpened: listener =>
    Messaging.onNotificationOpenedApp(messaging, message => listener(toMessage(message))),
  onMessageInFront: listener =>
    Messaging.onMessage(messaging, message => listener(toMessage(message))),
  onMessageInBackground(handler) {
    backgroundHandlers.add(handler)
    return () => void backgroundHandlers.delete(handler)
  },
}
