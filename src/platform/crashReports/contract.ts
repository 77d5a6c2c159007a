export type CrashReports = {
  /** Texts that go with every later report. */
  setAttributes(attributes: Record<string, string>): Promise<void>
  /** An error that the app has survived. `details` says where it happened. */
  recordError(error: Error, details: string): Promise<void>
}
