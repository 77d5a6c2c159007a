import type {Unsubscribe} from '../common/listeners'

export type AppUpdates = {
  /**
   * Fetches updates, now and whenever the app returns to the front. The new code runs from the next
   * start on. After some hours in the background, the app restarts by itself.
   */
  keepUpToDate(): Unsubscribe
  /** The description of the running update. Null for the code that the app was installed with. */
  getRunningDescription(): Promise<string | null>
  /**
   * Call it when a screen's code can't be loaded. If the server has a newer version, which lacks
   * the old files, the page reloads, unless the member has left the screen (`isStillWanted`). Does
   * nothing on a phone.
   */
  reloadPage(isStillWanted: () => boolean): Promise<void>
}
