import type {Subscribe, Unsubscribe} from '../common/listeners'

export type PushMessage = {
  notification?: {title?: string; body?: string}
  data?: Record<string, string>
}

export type Push = {
  /** Asks the member for the permission if it is missing. True if push messages are allowed. */
  requestPermission(): Promise<boolean>
  /** Whether push messages are allowed. Asks the member nothing. */
  isPermitted(): Promise<boolean>
  getToken(): Promise<string>
  /**
   * Deletes this phone's push token, so that no more messages arrive. With Firebase, this fails if
   * there is no connection.
   */
  deleteToken(): Promise<void>
  /** The message whose tap started the app. Null from the second call on. */
  getInitialMessage(): Promise<PushMessage | null>
  /** A notification was tapped while the app ran in the background. */
  onOpened: Subscribe<PushMessage>
  onMessageInFront: Subscribe<PushMessage>
  onMessageInBackground(handler: (message: PushMessage) => unknown): Unsubscribe
}
