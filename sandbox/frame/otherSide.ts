const A_MOMENT_MS = 3_000

type Deed = {act: () => void; afterMs: number; timer?: ReturnType<typeof setTimeout>}

/**
 * What the people whom nobody plays (a store, an admin) are about to do. It starts held, with no
 * timer running, so that nothing happens behind the back of a test.
 */
export function createOtherSide() {
  const waiting = new Set<Deed>()
  let isPlaying = false

  function perform(deed: Deed) {
    clearTimeout(deed.timer)
    waiting.delete(deed)
    deed.act()
  }

  function start(deed: Deed) {
    deed.timer ??= setTimeout(() => perform(deed), deed.afterMs)
  }

  function stop(deed: Deed) {
    clearTimeout(deed.timer)
    deed.timer = undefined
  }

  return {
    /** The world may have moved on by then, so `act` first checks that it still makes sense. */
    later(act: () => void, afterMs = A_MOMENT_MS) {
      const deed = {act, afterMs}
      waiting.add(deed)
      if (isPlaying) start(deed)
    },
    /** From now on each deed is done when its moment has passed. */
    play() {
      isPlaying = true
      waiting.forEach(start)
    },
    hold() {
      isPlaying = false
      waiting.forEach(stop)
    },
    /** Does at once all that waits, oldest first, and whatever that leads to. */
    hurry: () => waiting.forEach(perform),
    forget() {
      waiting.forEach(stop)
      waiting.clear()
    },
  }
}
