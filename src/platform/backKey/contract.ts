import type {Unsubscribe} from '../common/listeners'

export type BackKey = {
  /** The newest handler is asked first; one that returns true consumes the press. */
  subscribe(handler: () => boolean | undefined): Unsubscribe
  exitApp(): void
}
