import type {Subscribe} from '../common/listeners'

export type LinkSource = {
  /** The link that started the app. Never rejects. */
  getLaunchLink(): Promise<string | null>
  /** Links that arrive while the app runs. */
  subscribe: Subscribe<string>
}

export type ExternalApps = {
  canOpen(url: string): Promise<boolean>
  /** Rejects when nothing can open the address. */
  open(url: string): Promise<void>
}
