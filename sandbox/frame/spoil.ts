import {isRecord} from './body.ts'

type Envelope = Record<string, unknown>
type Change = (value: unknown, name: string) => unknown

const isNested = (value: unknown) => typeof value === 'object' && value !== null
const isKey = (name: string) => /(^|_)(id|slug|type)($|_)/.test(name)

/** Changes every field of every object inside `value`, the innermost first. */
export function inFields(value: unknown, change: Change): unknown {
  if (Array.isArray(value)) return value.map(item => inFields(item, change))
  if (!isRecord(value)) return value
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [name, change(inFields(field, change), name)]),
  )
}

function otherShape(value: unknown) {
  if (Array.isArray(value)) return {...value}
  return isRecord(value) ? [] : value
}

function withHoles(value: unknown) {
  return Array.isArray(value) ? [null, {}, ...value] : value
}

const data = (change: (data: unknown) => unknown) => (answer: Envelope) => ({
  ...answer,
  data: change(answer.data),
})
const fields = (change: Change) => data(value => inFields(value, change))

const SPOILERS = {
  /** A refusal whose `data` is an empty text. */
  refused: () => ({status: false, message: 'Permintaan ditolak', data: ''}),
  noData: data(() => null),
  /** `data` becomes an object where it was a list, and an empty list where it was an object. */
  otherShape: data(otherShape),
  /**
   * The fields inside `data` change their type: a list becomes an object, and an object an empty
   * list.
   */
  otherInnerShapes: fields(otherShape),
  nullBranches: fields(value => (isNested(value) ? null : value)),
  /**
   * Every plain value becomes null, except ids, slugs and types. With these, the app still draws
   * the rows and loads their details.
   */
  nullLeaves: fields((value, name) => (isNested(value) || isKey(name) ? value : null)),
  numbersForTexts: fields(value => (typeof value === 'string' ? Number(value) || 7 : value)),
  textsForNumbers: fields(value => (typeof value === 'number' ? String(value) : value)),
  /** Every list begins with a null and an empty object. */
  holesInLists: data(value => withHoles(inFields(value, withHoles))),
} satisfies Record<string, (answer: Envelope) => Envelope>

export type Spoiling = keyof typeof SPOILERS

export const SPOILINGS = Object.keys(SPOILERS) as Spoiling[]

/**
 * Changes an answer as a careless server might. An answer that is not a JSON object keeps its
 * content.
 */
export async function spoil(response: Response, way: Spoiling) {
  if (!response.headers.get('content-type')?.includes('json')) return response
  const answer: unknown = await response.json()
  return new Response(JSON.stringify(isRecord(answer) ? SPOILERS[way](answer) : answer), {
    status: response.status,
    headers: {'content-type': 'application/json'},
  })
}
