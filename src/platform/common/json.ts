/**
 * Narrows and converts values whose shape is unknown, such as parsed JSON. A value of the wrong
 * shape gives false, null or undefined, which callers can test for.
 */
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/** Null for anything but the JSON text of an object. */
export function parseRecord(text: string | null | undefined) {
  try {
    const value: unknown = JSON.parse(text ?? '')
    return isRecord(value) ? value : null
  } catch {
    return null
  }
}

/**
 * Leaves out null and undefined, keeps texts and turns other values into JSON: `{a: 'x', b: 2, c:
 * null}` gives `{a: 'x', b: '2'}`.
 */
export function toTexts(record: Record<string, unknown>): Record<string, string> {
  return Object.fromEntries(
    Object.entries(record)
      .filter(([, value]) => value !== null && value !== undefined)
      .map(([key, value]) => [key, typeof value === 'string' ? value : JSON.stringify(value)]),
  )
}

export const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined)
