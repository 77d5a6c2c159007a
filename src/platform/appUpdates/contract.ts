import type {Unsubscribe} from '../common/listeners'

export type AppUpdates = {
  /**
   * Fetches updates, now and whenever the app returns to the front. An update runs from the next
   * start on, or when the member returns after hours. A short absence never restarts the app, since
   * a form may be half filled in.
   */
  keepUpToDate(): Unsubscribe
  /** The description of the running update; null while the installed code runs. */
  getRunningDescription(): Promise<string | null>
  /**
   * Call it when a screen's code can't be loaded: a deployment may have removed the files of the
   * open page. It reloads the page if the server has a newer one and `isStillWanted` agrees, and
   * resolves if the page stays. On a phone it does nothing.
   */
  reloadPage(isStillWanted: () => boolean): Promise<void>
}
