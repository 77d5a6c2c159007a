export type Unsubscribe = () => void
export type Subscribe<Value> = (listener: (value: Value) => void) => Unsubscribe

/** Listeners are called in the order in which they were added. */
export function createListeners<Value>() {
  const entries = new Set<{listener: (value: Value) => void}>()

  const add: Subscribe<Value> = listener => {
    const entry = {listener}
    entries.add(entry)
    return () => void entries.delete(entry)
  }

  return {
    add,
    tell: (value: Value) => [...entries].forEach(({listener}) => listener(value)),
    isEmpty: () => entries.size === 0,
  }
}
