import type {Unsubscribe} from './listeners'

declare global {
  interface Window {
    /** Values that the serving page hands over as already activated. */
    __REMOTE_CONFIG__?: Record<string, unknown>
    /** Plays the push message whose tap started the app. */
    __INITIAL_PUSH__?: Record<string, unknown>
  }
}

/**
 * A browser knows a listener by its function, and the React Compiler makes one function for all who use
 * a hook. So each call listens with a function of its own, or the first to stop would stop the others.
 */
export function listenTo(
  target: EventTarget,
  type: string,
  listener: (event: Event) => void,
): Unsubscribe {
  const own = (event: Event) => listener(event)
  target.addEventListener(type, own)
  return () => target.removeEventListener(type, own)
}
