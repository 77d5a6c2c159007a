/*
 * Stands in for two key-value stores with maps on the shared phone, so what is written survives a
 * restart of the app and vanishes with `phone.reset()`.
 */
import {phone} from './phone'

const SECURE_STORE_LIMIT_BYTES = 2048

export const asyncStorageDouble = {
  multiGet: jest.fn(async (keys: string[]) =>
    keys.map(key => [key, phone.plainStore.get(key) ?? null]),
  ),
  multiSet: async (pairs: [string, string][]) =>
    pairs.forEach(([key, value]) => phone.plainStore.set(key, value)),
  multiRemove: async (keys: string[]) => keys.forEach(key => phone.plainStore.delete(key)),
  getAllKeys: async () => [...phone.plainStore.keys()],
  clear: async () => phone.plainStore.clear(),
}

export const secureStoreDouble = {
  getItemAsync: jest.fn(async (key: string) => phone.secureStore.get(key) ?? null),
  setItemAsync: jest.fn(async (key: string, value: string) => {
    // Counts UTF-8 bytes, not characters: 2048 bytes pass, but 1025 letters "é" make 2050 and
    // reject, leaving the old value in place.
    if (Buffer.byteLength(value) > SECURE_STORE_LIMIT_BYTES) throw new Error('Value too large')
    phone.secureStore.set(key, value)
  }),
  deleteItemAsync: jest.fn(async (key: string) => void phone.secureStore.delete(key)),
}
