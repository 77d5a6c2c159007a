import {keyValueStore} from '../keyValueStore/keyValueStore'

type Connection = {name: string}

const changes: {key: string; at: string}[] = []
const MAX_CHANGES = 200
const told = new Set<string>()
let isConnected = false

/**
 * In development, `connect` puts `inspector.changes` and `inspector.storage` into the debugger's
 * console.
 */
export const inspector = {
  connect({name}: Connection) {
    if (!__DEV__) return
    isConnected = true
    Object.assign(globalThis, {inspector: {name, changes, storage: keyValueStore}})
  },

  /** Records that a cell has changed, without its value, which may be a secret. */
  reportChange(key: string) {
    if (!isConnected) return
    changes.push({key, at: new Date().toISOString()})
    if (changes.length > MAX_CHANGES) changes.shift()
  },

  /**
   * Writes one console warning about `subject`, with those faults that were not reported before.
   */
  warnOnce(subject: string, faults: string[]) {
    if (!isConnected) return
    const news = [...new Set(faults)].filter(fault => !told.has(`${subject} ${fault}`))
    for (const fault of news) told.add(`${subject} ${fault}`)
    if (news.length > 0) console.warn(`${subject}: ${news.join('; ')}`)
  },
}
