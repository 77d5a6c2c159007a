import type {Unsubscribe} from './listeners'

declare global {
  interface Window {
    /**
     * The remote configuration, if the sandbox has written it into the page. The app then has it at
     * once.
     */
    __REMOTE_CONFIG__?: Record<string, unknown>
    /** Tests set this to simulate that a tap on this push message started the app. */
    __INITIAL_PUSH__?: Record<string, unknown>
  }
}

/**
 * Registers a new function for each call. `addEventListener` takes the same function only once, and
 * the React Compiler shares one among all components that use a hook: the first of them to stop
 * listening would stop the others too.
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
