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
   * Call it when a screen's code can't be loaded: a deployment may have removed the files of the
   * open page. It reloads the page if the server has a newer one and `isStillWanted` agrees, and
   * resolves if the page stays. On a phone it does nothing.
   */
  reloadPage(isStillWanted: () => boolean): Promise<void>
}
