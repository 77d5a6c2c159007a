import type {AppUpdates} from './contract'

/** A page is as new as its last load. */
export const appUpdates: AppUpdates = {
  keepUpToDate: () => () => {},
  getRunningDescription: async () => null,
}
