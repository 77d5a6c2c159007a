export type CrashReports = {
  /** Texts that go with every later report. */
  setAttributes(attributes: Record<string, string>): Promise<void>
}
