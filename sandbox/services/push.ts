export type PushMessage = {
  title?: string
  body?: string
  data?: Record<string, string>
  /**
   * The member has tapped the notification. Otherwise the message arrives while the app is in
   * front.
   */
  opened?: boolean
}

type Device = {pushToken: string; deliver: (message: PushMessage) => void}

export function createPush() {
  const devices = new Set<Device>()
  let waiting: {message: PushMessage; pushToken?: string}[] = []

  /**
   * Sends to the device with this `pushToken`, or to all devices. If none of them is connected, the
   * message waits for the next one that connects.
   */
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
