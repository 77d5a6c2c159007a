/** Runs jobs one after the other, in the order given. A failed job doesn't hold up the next. */
export function createQueue() {
  let last: Promise<unknown> = Promise.resolve()

  return <Result>(job: () => Promise<Result>) => {
    const result = last.then(job)
    last = result.catch(() => {})
    return result
  }
}
