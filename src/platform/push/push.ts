/*
 * Supplies push over HTTP with what a browser offers: a locally saved value for the permission,
 * browser notifications as the tray, and `storage` events to learn of a token stored by another
 * tab. `trayTaps` carries a click on a notification to the listeners of `onTrayTap`.
 */
import {listenTo} from '../common/browserPage'
import {followEventsTogether} from '../common/http/followEventsTogether'
import {createListeners} from '../common/listeners'
import {readLocal} from '../keyValueStore/localValues'
import {
  askToShowNotifications,
  showBrowserNotification,
} from '../localNotifier/browserNotifications'
import type {Push, PushMessage} from './contract'
import {createHttpPush, PUSH_TOKEN_KEY} from './http'
import {toPushMessage} from './pushMessage'

/** Tests save "denied" under this key to simulate a refusal. */
const PERMISSION_KEY = '@PUSH_PERMISSION'

/** Doesn't ask the browser, whose permission is only needed for notifications outside the page. */
const isPermitted = async () => readLocal(PERMISSION_KEY) !== 'denied'

const trayTaps = createListeners<PushMessage>()

export const push: Push = createHttpPush({
  async requestPermission() {
    if (!(await isPermitted())) return false
    askToShowNotifications()
    return true
  },
  isPermitted,
  async getInitialMessage() {
    const sent = window.__INITIAL_PUSH__
    // Deleted once read, so that the second call returns null.
    delete window.__INITIAL_PUSH__
    return sent ? toPushMessage(sent) : null
  },
  showInTray(message) {
    const {title = '', body = ''} = message.notification ?? {}
    showBrowserNotification(title, body, () => trayTaps.tell(message))
  },
  onTrayTap: trayTaps.add,
  followEvents: followEventsTogether,
  onTokenReplaced: listener =>
    listenTo(window, 'storage', event => {
      // Browsers send this event to the other tabs, not to the one that wrote. When the token is
      // removed, `newValue` is null and nothing is replaced yet.
      const {key, newValue} = event as StorageEvent
      if (key === PUSH_TOKEN_KEY && newValue) listener()
    }),
})
