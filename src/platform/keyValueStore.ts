/*
 * Keeps values in the browser's `localStorage`. Since the functions are async, an error from a
 * full storage becomes a rejection, not a throw.
 */
import {readLocal} from './browser/localValues'
import type {KeyValueStore} from './contracts/keyValueStore'

export const keyValueStore: KeyValueStore = {
  getMany: async keys => keys.map(readLocal),
  setMany: async pairs => pairs.forEach(([key, value]) => localStorage.setItem(key, value)),
  removeMany: async keys => keys.forEach(key => localStorage.removeItem(key)),
  keys: async () => Object.keys(localStorage),
  clear: async () => localStorage.clear(),
}
