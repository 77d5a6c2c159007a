/** These values are read when the app starts, and don't change until it is closed. */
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
