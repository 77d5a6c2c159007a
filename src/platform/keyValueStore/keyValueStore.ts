/*
 * Keeps values in `localStorage`. Each call does its work before returning, so operations take
 * effect in the order of their calls.
 */
import type {KeyValueStore} from './contract'
import {readLocal} from './localValues'

export const keyValueStore: KeyValueStore = {
  getMany: async keys => keys.map(readLocal),
  setMany: async pairs => pairs.forEach(([key, value]) => localStorage.setItem(key, value)),
  removeMany: async keys => keys.forEach(key => localStorage.removeItem(key)),
  keys: async () => Object.keys(localStorage),
  clear: async () => localStorage.clear(),
}
