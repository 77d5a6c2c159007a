import type {Subscribe} from '../common/listeners'

export type LinkSource = {
  /** The link that started the app. Never rejects. */
  getLaunchLink(): Promise<string | null>
  /** Links that arrive while the app runs. */
  subscribe: Subscribe<string>
}

export type ExternalApps = {
  /**
   * On Android, false for a scheme that app.config.ts doesn't list, even if an installed app
   * handles it.
   */
  canOpen(url: string): Promise<boolean>
  /** Rejects when nothing can open the address. */
  open(url: string): Promise<void>
}

export type UrlOpener = ExternalApps & {
  /**
   * Opens an address without asking `canOpen` first. Resolves to whether it opened, and never
   * rejects.
   */
  tryOpen(url: string): Promise<boolean>
}
