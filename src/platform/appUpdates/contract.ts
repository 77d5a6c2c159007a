import type {Unsubscribe} from '../common/listeners'

export type AppUpdates = {
  /** Checks now and whenever the app returns to the front; a found update restarts the app. */
  keepUpToDate(): Unsubscribe
  /** The description of the running update; null while the installed code runs. */
  getRunningDescription(): Promise<string | null>
}
