import type {Unsubscribe} from './listeners'

declare global {
  interface Window {
    /** Values that the serving page hands over as already activated. */
    __REMOTE_CONFIG__?: Record<string, unknown>
    /** Plays the push message whose tap started the app. */
    __INITIAL_PUSH__?: Record<string, unknown>
  }
}

export function listenTo(
  target: EventTarget,
  type: string,
  listener: (event: Event) => void,
): Unsubscribe {
  target.addEventListener(type, listener)
  return () => target.removeEventListener(type, listener)
}
