export type PushMessage = {
  title?: string
  body?: string
  data?: Record<string, string>
  /** The member tapped the notification; without it the message arrives while the app is in front. */
  opened?: boolean
}

type Device = {pushToken: string; deliver: (message: PushMessage) => void}

export function createPush() {
  const devices = new Set<Device>()
  let waiting: {message: PushMessage; pushToken?: string}[] = []

  /** Sends to one device or to all. As on a phone, a message waits for a device that is away. */
  function send(message: PushMessage, pushToken?: string) {
    const receivers = [...devices].filter(device => !pushToken || device.pushToken === pushToken)
    if (receivers.length === 0) waiting.push({message, pushToken})
    receivers.forEach(device => device.deliver(message))
  }

  function connect(device: Device) {
    devices.add(device)
    const missed = waiting
    waiting = []
    missed.forEach(({message, pushToken}) => send(message, pushToken))
    return () => void devices.delete(device)
  }

  return {send, connect}
}
