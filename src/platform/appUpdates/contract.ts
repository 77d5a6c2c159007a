import type {Unsubscribe} from '../common/listeners'

export type AppUpdates = {
  /** Fetches updates, which take effect at the next start or after some hours in the background. */
  keepUpToDate(): Unsubscribe
  /** The description of the running update. Null for the code that the app was installed with. */
  getRunningDescription(): Promise<string | null>
  /**
   * For a screen whose code can't be loaded: reloads the browser's page if the server has a newer
   * version.
   */
  reloadPage(isStillWanted: () => boolean): Promise<void>
}
