import type {Subscribe, Unsubscribe} from '../common/listeners'

export type PushMessage = {
  notification?: {title?: string; body?: string}
  data?: Record<string, string>
}

export type Push = {
  /**
   * Asks the member for the permission, if the phone still allows the question. True if push
   * messages are allowed.
   */
  requestPermission(): Promise<boolean>
  getToken(): Promise<string>
  /**
   * Deletes this phone's push token, so that messages sent to it no longer arrive. Firebase needs a
   * connection for this, and rejects without one.
   */
  deleteToken(): Promise<void>
  /**
   * The message whose tap started the app. Only the first call returns it; later calls return null.
   */
  getInitialMessage(): Promise<PushMessage | null>
  /** A notification was tapped while the app ran in the background. */
  onOpened: Subscribe<PushMessage>
  onMessageInFront: Subscribe<PushMessage>
  onMessageInBackground(handler: (message: PushMessage) => unknown): Unsubscribe
}
