import type {Subscribe} from '../common/listeners'

export type LinkSource = {
  /** The link that started the app. Never rejects. */
  getLaunchLink(): Promise<string | null>
  /** Links that arrive while the app runs. */
  subscribe: Subscribe<string>
}

export type ExternalApps = {
  /** Android says no to every scheme that app.config.ts does not list, such as an e-wallet's. */
  canOpen(url: string): Promise<boolean>
  /** Rejects when nothing can open the address. */
  open(url: string): Promise<void>
}

export type UrlOpener = ExternalApps & {
  /** Opens without asking first, and tells whether it worked. Never rejects. */
  tryOpen(url: string): Promise<boolean>
}
