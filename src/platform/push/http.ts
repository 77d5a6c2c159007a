import {appState} from '../appState/appState'
import {parseRecord} from '../common/json'
import {createListeners, type Subscribe, type Unsubscribe} from '../common/listeners'
import {randomId} from '../common/randomId'
import {keyValueStore} from '../keyValueStore/keyValueStore'
import type {Push, PushMessage} from './contract'
import {toPushMessage} from './pushMessage'

export const PUSH_TOKEN_KEY = '@PUSH_TOKEN'

type Host = Pick<Push, 'requestPermission' | 'isPermitted' | 'getInitialMessage'> & {
  /** Shows a notification for a message that came while the app was in the background. */
  showInTray(message: PushMessage): void
  onTrayTap: Subscribe<PushMessage>
  /** In a browser, `isPassedOn` marks the events that come from another tab. */
  followEvents(path: string, onData: (data: string, isPassedOn?: boolean) => void): Unsubscribe
  /** Another browser tab has stored a new push token. */
  onTokenReplaced?: Subscribe<void>
}

async function loadToken() {
  const [stored] = await keyValueStore.getMany([PUSH_TOKEN_KEY]).catch(() => [])
  if (stored) return stored
  const token = randomId()
  keyValueStore.setMany([[PUSH_TOKEN_KEY, token]]).catch(() => {})
  return token
}

/** Push messages over one event stream, which is open while anybody listens. */
export function createHttpPush(host: Host): Push {
  const opened = createListeners<PushMessage>()
  const inFront = createListeners<PushMessage>()
  const inBackground = createListeners<PushMessage>()
  let token: Promise<string> | undefined
  let closeStream: Unsubscribe | undefined

  const getToken = () => (token ??= loadToken())
  const isHeard = () => [opened, inFront, inBackground].some(listeners => !listeners.isEmpty())

  function receive(data: string, isPassedOn = false) {
    const sent = parseRecord(data)
    if (!sent) return
    const message = toPushMessage(sent)

    if (sent.opened === true) {
      if (!isPassedOn) opened.tell(message)
    } else if (appState.isInFront()) {
      inFront.tell(message)
    } else {
      if (message.notification && !isPassedOn) host.showInTray(message)
      inBackground.tell(message)
    }
  }

  async function openStream() {
    const path = `/push?token=${encodeURIComponent(await getToken())}`
    if (isHeard()) closeStream ??= host.followEvents(path, receive)
  }

  function forgetToken() {
    token = undefined
    closeStream?.()
    closeStream = undefined
  }

  /**
   * The event stream opens again with a new token, which gets no messages for the previous member.
   */
  async function deleteToken() {
    forgetToken()
    await keyValueStore.removeMany([PUSH_TOKEN_KEY])
    await openStream()
  }

  function withStream(...subscriptions: Unsubscribe[]): Unsubscribe {
    void openStream()
    return () => {
      subscriptions.forEach(unsubscribe => unsubscribe())
      if (isHeard()) return
      closeStream?.()
      closeStream = undefined
    }
  }

  host.onTokenReplaced?.(() => {
    forgetToken()
    void openStream()
  })

  return {
    requestPermission: host.requestPermission,
    isPermitted: host.isPermitted,
    getInitialMessage: host.getInitialMessage,
    getToken,
    deleteToken,
    onOpened: listener => withStream(opened.add(listener), host.onTrayTap(listener)),
    onMessageInFront: listener => withStream(inFront.add(listener)),
    onMessageInBackground: handler => withStream(inBackground.add(handler)),
  }
}
