export type RemoteConfigService = {
  /** Loads the values that the last fetch has saved on this device. Never rejects. */
  restore(): Promise<void>
  /** Whether values have ever been fetched on this device. */
  hasValues(): boolean
  /** The fetched value, else the default, else "". */
  getText(key: string): string
  setDefaults(defaults: Record<string, string>): void
  setMinimumFetchIntervalMs(intervalMs: number): void
  /** Fetches new values for `getText`. Rejects if the service fails; the old values then stay. */
  fetchAndActivate(): Promise<void>
}
