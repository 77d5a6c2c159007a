export const delay = (ms: number) => new Promise<true>(resolve => setTimeout(resolve, ms, true))

/** Resolves when the work has succeeded or failed, or when the time is up. Never rejects. */
export function waitAtMost(limitMs: number, work: Promise<unknown>) {
  return new Promise<void>(resolve => {
    const timer = setTimeout(resolve, limitMs)
    const end = () => {
      clearTimeout(timer)
      resolve()
    }
    work.then(end, end)
  })
}

/** Runs `work` once the screen has shown the latest changes. */
export function afterNextPaint(work: () => void) {
  requestAnimationFrame(() => setTimeout(work))
}
