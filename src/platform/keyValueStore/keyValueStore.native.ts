import AsyncStorage from '@react-native-async-storage/async-storage'

import {createQueue} from '../common/queue'
import type {KeyValueStore} from './contract'
import {secrets, TOKEN} from './secrets'

// Writing a secret takes several steps in two stores, and no other operation may come in between.
const inTurn = createQueue()

async function readPlain(keys: readonly string[]): Promise<(string | null)[]> {
  try {
    const found = new Map(await AsyncStorage.multiGet(keys))
    return keys.map(key => found.get(key) ?? null)
  } catch {
    // One oversized row makes the whole read fail, so each key is then read by itself.
    if (keys.length <= 1) return keys.map(() => null)
    return (await Promise.all(keys.map(key => readPlain([key])))).flat()
  }
}

async function read(keys: readonly string[]) {
  const plainValues = await readPlain(keys)
  return Promise.all(
    keys.map((key, index) => {
      const plain = plainValues[index] ?? null
      const secret = secrets.get(key)
      return secret ? secret.read(plain).catch(() => null) : plain
    }),
  )
}

/**
 * Reports a failure only when every step has ended. Otherwise the next operation could start while
 * a step still runs.
 */
async function finishAll(steps: (Promise<unknown> | undefined)[]) {
  await Promise.allSettled(steps)
  await Promise.all(steps)
}

export const keyValueStore: KeyValueStore = {
  getMany: keys => inTurn(() => read(keys)),

  setMany: pairs =>
    inTurn(() => {
      const latest = [...new Map(pairs)]
      const plainPairs = latest.filter(([key]) => !secrets.has(key))
      return finishAll([
        plainPairs.length > 0 ? AsyncStorage.multiSet(plainPairs) : undefined,
        ...latest.map(([key, value]) => secrets.get(key)?.write(value)),
      ])
    }),

  removeMany: keys =>
    inTurn(() =>
      finishAll([
        keys.length > 0 ? AsyncStorage.multiRemove(keys) : undefined,
        ...keys.map(key => secrets.get(key)?.forget()),
      ]),
    ),

  keys: () =>
    inTurn(async () => {
      const keys = new Set(await AsyncStorage.getAllKeys())
      const [token] = await read([TOKEN])
      if (token !== null) keys.add(TOKEN)
      return [...keys]
    }),

  clear: () =>
    inTurn(() =>
      finishAll([AsyncStorage.clear(), ...[...secrets.values()].map(secret => secret.forget())]),
    ),
}
