import type {Unsubscribe} from './listeners'

declare global {
  interface Window {
    /** Set only by the sandbox, the development server. */
    __REMOTE_CONFIG__?: Record<string, unknown>
    /** Tests set this to simulate that a tap on this push message started the app. */
    __INITIAL_PUSH__?: Record<string, unknown>
  }
}

/**
 * Registers a new function each time. The React Compiler may give several components the same
 * `listener`, and the first to remove it would remove it for all.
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
