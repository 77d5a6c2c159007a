import {isRecord} from '@/platform/common/json'
import {keyValueStore} from '@/platform/keyValueStore/keyValueStore'

/**
 * Signing out removes all keys but INTRODUCTION, or the app would start with the introduction
 * again.
 */
const name = {
  INTRODUCTION: 'INTRODUCTION',
  TOKEN: 'TOKEN',
  CUSTOMER: 'CUSTOMER',
  USER_TYPE: 'USER_TYPE',
  SEARCH_HISTORY: 'SEARCH_HISTORY',
  SEARCH_HISTORY_TIMELINE: 'SEARCH_HISTORY_TIMELINE',
  FCM_TOKEN: 'FCM_TOKEN',
  WELCOME_HUB: 'WELCOME_HUB',
  LAST_OTP_DATE: 'LAST_OTP_DATE',
  LANGUAGE: 'LANGUAGE',
  DELIVERED_LINES: 'DELIVERED_LINES',
  UNANSWERED_PIN_CHANGE: 'UNANSWERED_PIN_CHANGE',
  UNANSWERED_PASSWORD_CHANGE: 'UNANSWERED_PASSWORD_CHANGE',
} as const

export type StorageKey = keyof typeof name | `@${string}`
type Pair = [key: StorageKey, text: string]

/** Ignores a failed write, since a full disk is no reason to stop the app. */
const start = (write: Promise<void>) => void write.catch(() => {})

/**
 * Copies of the values that were read or written, in case another browser tab empties the shared
 * storage.
 */
const known = new Map<StorageKey, string>()

async function gets(keys: StorageKey[]) {
  const texts = await keyValueStore.getMany(keys)
  return keys.map((key, index): [StorageKey, string | null] => {
    const text = texts[index] ?? null
    if (text !== null) known.set(key, text)
    return [key, text]
  })
}

async function get(key: StorageKey) {
  const [text] = await keyValueStore.getMany([key])
  return text ?? null
}

async function getObject<T>(key: StorageKey): Promise<T | null> {
  const text = await get(key)
  return text === null ? null : JSON.parse(text)
}

function sets(pairs: Pair[]) {
  pairs.forEach(([key, text]) => known.set(key, text))
  start(keyValueStore.setMany(pairs))
}

function removes(keys: StorageKey[]) {
  keys.forEach(key => known.delete(key))
  start(keyValueStore.removeMany(keys))
}

let lastMerge = Promise.resolve()

/** A merge reads before it writes, so each waits for the one before it. */
function merge(key: StorageKey, text: string) {
  lastMerge = lastMerge
    .then(async () => {
      const merged = mergeDeep(await getObject(key), JSON.parse(text))
      await keyValueStore.setMany([[key, JSON.stringify(merged)]])
    })
    .catch(() => {})
}

function mergeDeep(stored: unknown, patch: unknown): unknown {
  if (!isRecord(stored) || !isRecord(patch)) return patch
  const patched = Object.keys(patch).map(field => [field, mergeDeep(stored[field], patch[field])])
  return {...stored, ...Object.fromEntries(patched)}
}

/**
 * What the app keeps on the device after it is closed. Writes return at once, and their failures
 * are ignored.
 */
export const asyncStorage = {
  name,
  get,
  gets,
  getObject,
  knownPairs: (keys: StorageKey[]) => [...known].filter(([key]) => keys.includes(key)),
  getAll: () => keyValueStore.keys(),
  set: (key: StorageKey, text: string) => sets([[key, text]]),
  setObject: (key: StorageKey, value: unknown) => sets([[key, JSON.stringify(value)]]),
  sets,
  remove: (key: StorageKey) => removes([key]),
  removes,
  merge,
  merges: (pairs: Pair[]) => pairs.forEach(pair => merge(...pair)),
  clear: () => start(keyValueStore.clear()),
}

export const persistance = {asyncStorage}
