import type {Unsubscribe} from '../common/listeners'

export type AppUpdates = {
  /**
   * Fetches updates, now and whenever the app returns to the front. The new code is used the next
   * time the app starts. If the member comes back after some hours, the app restarts by itself.
   * After a shorter absence it doesn't, since a form may be half filled in.
   */
  keepUpToDate(): Unsubscribe
  /**
   * The description of the update that the app runs. Null if it runs the code that it was installed
   * with.
   */
  getRunningDescription(): Promise<string | null>
  /**
   * Call it when a screen's code can't be loaded: a new version on the server may have replaced the
   * files of the open page. Reloads the page if there is a newer one and `isStillWanted` returns
   * true; otherwise resolves. Does nothing on a phone.
   */
  reloadPage(isStillWanted: () => boolean): Promise<void>
}
