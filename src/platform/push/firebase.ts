import * as Messaging from '@react-native-firebase/messaging'

import {
  hasNotificationPermission,
  requestNotificationPermission,
} from '../localNotifier/notificationPermission'
import type {Push, PushMessage} from './contract'
import {toPushMessage} from './pushMessage'

const messaging = Messaging.getMessaging()

const toMessage = ({notification, data}: Messaging.RemoteMessage) =>
  toPushMessage({...notification, data})

const backgroundHandlers = new Set<(message: PushMessage) => unknown>()
// Set here, not in a component: a message may start the app without showing any screen.
Messaging.setBackgroundMessageHandler(messaging, message =>
  Promise.allSettled([...backgroundHandlers].map(async handle => handle(toMessage(message)))),
)

/** Firebase reports the last tapped push again whenever Android recreates the app's activity. */
let lastTappedId: string | undefined

function takeTapped(message: Messaging.RemoteMessage | null) {
  if (!message || (message.messageId && message.messageId === lastTappedId)) return null
  lastTappedId = message.messageId
  return toMessage(message)
}

export const firebasePush: Push = {
  // The messaging library's own request doesn't show Android's prompt.
  requestPermission: requestNotificationPermission,
  isPermitted: hasNotificationPermission,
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
