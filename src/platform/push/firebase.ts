import * as Messaging from '@react-native-firebase/messaging'

import {requestNotificationPermission} from '../localNotifier/notificationPermission'
import type {Push, PushMessage} from './contract'
import {toPushMessage} from './pushMessage'

const messaging = Messaging.getMessaging()

const toMessage = ({notification, data}: Messaging.RemoteMessage) =>
  toPushMessage({...notification, data})

// Firebase gets its handler at load: a message may start the app's code while no screen is mounted.
const backgroundHandlers = new Set<(message: PushMessage) => unknown>()
Messaging.setBackgroundMessageHandler(messaging, message =>
  Promise.allSettled([...backgroundHandlers].map(async handle => handle(toMessage(message)))),
)

/**
 * The last push that was tapped. Firebase reports it again whenever Android recreates the app's
 * activity, and `takeTapped` then returns null.
 */
let lastTappedId: string | undefined

function takeTapped(message: Messaging.RemoteMessage | null) {
  if (!message || (message.messageId && message.messageId === lastTappedId)) return null
  lastTappedId = message.messageId
  return toMessage(message)
}

export const firebasePush: Push = {
  // The messaging library's own request doesn't show Android's prompt.
  requestPermission: requestNotificationPermission,
  getToken: () => Messaging.getToken(messaging),
  deleteToken: () => Messaging.deleteToken(messaging),
  getInitialMessage: () => Messaging.getInitialNotification(messaging).then(takeTapped),
  onOpened: listener =>
    Messaging.onNotificationOpenedApp(messaging, sent => {
      const message = takeTapped(sent)
      if (message) listener(message)
    }),
  onMessageInFront: listener =>
    Messaging.onMessage(messaging, message => listener(toMessage(message))),
  onMessageInBackground(handler) {
    backgroundHandlers.add(handler)
    return () => void backgroundHandlers.delete(handler)
  },
}
