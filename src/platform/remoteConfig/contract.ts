export type RemoteConfigService = {
  /**
   * Loads the last activated values from storage, on platforms that read it asynchronously. Never
   * rejects.
   */
  restore(): Promise<void>
  /** Whether a fetch, in this run or an earlier one, has brought values. */
  hasValues(): boolean
  /** The active value, else its default, else "". */
  getText(key: string): string
  setDefaults(defaults: Record<string, string>): void
  setMinimumFetchIntervalMs(intervalMs: number): void
  /** Rejects when the service fails; the active values then stay. */
  fetchAndActivate(): Promise<void>
}
