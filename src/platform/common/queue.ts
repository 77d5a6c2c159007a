/** Runs jobs one after the other, in the order given. A failed job doesn't hold up the next. */
export function createQueue() {
  let last: Promise<unknown> = Promise.resolve()

  return <Result>(job: () => Promise<Result>) => {
    const result = last.then(job)
    last = result.catch(() => {})
    return result
  }
}

/** The returned function gives each key a queue of its own. */
export function createQueues() {
  const queues = new Map<string, ReturnType<typeof createQueue>>()

  return (key: string) => {
    const queue = queues.get(key) ?? createQueue()
    queues.set(key, queue)
    return queue
  }
}
