/** Known at load and constant for the run. */
export type Device = {
  id: string
  manufacturer: string
  brand: string
  model: string
  os: string
  osVersion: string
  appVersion: string
  userAgent: string
  /** Browsers don't let a request name its own "User-Agent". */
  canSetUserAgent: boolean
}
