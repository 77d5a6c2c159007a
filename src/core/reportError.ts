import {crashReports} from '@/platform/crashReports/crashReports'

/** One error can pass through several tasks, and each of them reports it. */
const reported = new WeakSet<Error>()

/**
 * Sends an unexpected error to the crash reports, once. `place` says where it happened. It must not
 * contain anything that a member has typed.
 */
export function reportError(thrown: unknown, place: string) {
  const error = thrown instanceof Error ? thrown : new Error(String(thrown))
  if (reported.has(error)) return
  reported.add(error)
  crashReports.recordError(error, place).catch(() => {})
}
