import type {Unsubscribe} from '../common/listeners'

export type AppUpdates = {
  /**
   * Looks for an update now and whenever the app returns to the front. The next start runs it, and so
   * does a return after hours: never one from the camera or a wallet, to a form that is half filled in.
   */
  keepUpToDate(): Unsubscribe
  /** The description of the running update; null while the installed code runs. */
  getRunningDescription(): Promise<string | null>
  /**
   * For code that can't be had: a page that was open during a deployment asks for files that are gone. It is
   * loaded anew if the server has a newer one. Ends if it stays. A phone's build has all its files.
   */
  reloadPage(isStillWanted: () => boolean): Promise<void>
}
