// An answer can arrive after a newer answer or change. These functions keep the newest value of
// each field.

type Age = {
  /** When the record was requested, as a number from `nextMoment`; 0 when unknown. */
  askedAt: number
  /** When the member last changed each field, as a number from `nextMoment`. */
  changedAt: Record<string, number>
}

/**
 * The age of each record. It isn't a field of the record, so that it is never compared or sent to
 * the server.
 */
const ages = new WeakMap<object, Age>()
const UNKNOWN_AGE: Age = {askedAt: 0, changedAt: {}}
const ageOf = (held: object | null) => (held && ages.get(held)) ?? UNKNOWN_AGE

let moments = 0

/** A number that grows with every call. Take one before a request, for `withAnswer`. */
export const nextMoment = () => ++moments

/**
 * Merges an answer into the present record, `held`. Values that are newer than the request stay.
 */
export function withAnswer<T extends object>(
  held: T | null,
  answer: T,
  askedAt = ageOf(held).askedAt,
): T {
  const age = ageOf(held)
  if (held && age.askedAt > askedAt) return held

  const newer = Object.entries(held ?? {}).filter(([name]) => (age.changedAt[name] ?? 0) > askedAt)
  const record = {...answer, ...Object.fromEntries(newer)}
  ages.set(record, {...age, askedAt})
  return record
}

/**
 * Applies a change by the member, and notes its time, so that the answer to an older request can't
 * undo it.
 */
export function withChange<T extends object>(held: T, change: Partial<T>): T {
  const {askedAt, changedAt} = ageOf(held)
  const now = nextMoment()
  const changes = Object.fromEntries(Object.keys(change).map(name => [name, now]))

  const record = {...held, ...change}
  ages.set(record, {askedAt, changedAt: {...changedAt, ...changes}})
  return record
}
