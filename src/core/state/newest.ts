// An answer may come after something newer than itself: a press, a save, the answer to a later
// question. These keep a record in the order of events, however late its answers are.

type Age = {
  /** The moment of the question that brought the record; 0 when nobody knows. */
  askedAt: number
  /** The moment at which each field was changed on this phone. */
  changedAt: Record<string, number>
}

/** Beside the records, so that none of it is drawn, compared or sent. */
const ages = new WeakMap<object, Age>()
const UNKNOWN_AGE: Age = {askedAt: 0, changedAt: {}}
const ageOf = (held: object | null) => (held && ages.get(held)) ?? UNKNOWN_AGE

let moments = 0

/** Take it before a request, and hand it in with the answer. */
export const nextMoment = () => ++moments

/** The answer's record, in which every field that was changed since the question keeps its value. */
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

/** Changes what the member has changed, so that no older answer undoes it. */
export function withChange<T extends object>(held: T, change: Partial<T>): T {
  const {askedAt, changedAt} = ageOf(held)
  const now = nextMoment()
  const changes = Object.fromEntries(Object.keys(change).map(name => [name, now]))

  const record = {...held, ...change}
  ages.set(record, {askedAt, changedAt: {...changedAt, ...changes}})
  return record
}
