/**
 * Hands each published message synchronously to the current listeners. `subscribe` returns the
 * function that removes its listener again.
 */
export function createChannel<Message>() {
  const listeners = new Set<(message: Message) => void>()
  return {
    publish: (message: Message) => listeners.forEach(listener => listener(message)),
    subscribe(listener: (message: Message) => void) {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
  }
}
