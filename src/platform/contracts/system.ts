import type {Unsubscribe} from '../support/listeners'

export type Clipboard = {setText(text: string): Promise<void>}

export type LaunchScreen = {
  /** Keeps the launch screen up until `hide`. Call it while the app's code loads. */
  hold(): void
  /** Fades it out. Never fails. */
  hide(): void
}

export type BackKey = {
  /** The newest handler is asked first; one that returns true consumes the press. */
  subscribe(handler: () => boolean | undefined): Unsubscribe
  exitApp(): void
}
