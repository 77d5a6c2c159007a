export type NotificationChannel = {
  /** Also the channel's name in the phone's settings. */
  id: string
  description: string
  /** On Android's own scale: 1 is the least, 4 is high. */
  importance: number
}

export type LocalNotification = {
  channelId: string
  title: string
  message: string
  extraData: string
}

/**
 * A notification makes a sound, vibrates, and goes away when tapped. The tap only brings the app to
 * the front.
 */
export type LocalNotifier = {
  /** Lets notifications show while the app is in the foreground, and asks for the permission. */
  configure(): Promise<void>
  createOrUpdateChannel(channel: NotificationChannel): Promise<void>
  show(notification: LocalNotification): Promise<void>
}
