import {localNotifier} from '@/platform/localNotifier/localNotifier'

const CHANNEL_ID = 'nxa-notification'
const HIGH_IMPORTANCE = 4

/** Can run at every start: creating the channel again only updates it. */
export async function registerChannel() {
  await Promise.allSettled([
    localNotifier.createOrUpdateChannel({
      id: CHANNEL_ID,
      description: 'Channel for nxa notification',
      importance: HIGH_IMPORTANCE,
    }),
    localNotifier.configure(),
  ])
}

type Notice = {title: string; body: string; data: {extraData?: string}}

/** The server asks for a notification by attaching extra data. */
export function showNotification({title, body, data: {extraData}}: Notice) {
  if (!extraData) return
  localNotifier.show({channelId: CHANNEL_ID, title, message: body, extraData}).catch(() => {})
}
