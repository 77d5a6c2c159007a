export type RemoteConfigService = {
  /**
   * Loads the values that the last fetch has saved on this device, where the platform doesn't load
   * them by itself. Never rejects.
   */
  restore(): Promise<void>
  /** Whether values have ever been fetched on this device, even before the app was last started. */
  hasValues(): boolean
  /** The fetched value. Without one, the default; without that, "". */
  getText(key: string): string
  setDefaults(defaults: Record<string, string>): void
  setMinimumFetchIntervalMs(intervalMs: number): void
  /**
   * Fetches new values, which `getText` then returns. If the service fails, this rejects, and the
   * old values stay.
   */
  fetchAndActivate(): Promise<void>
}
