const A_MOMENT_MS = 3_000

/** Something that a store, an admin or a hub member is about to do. */
type Deed = {act: () => void; afterMs: number; timer?: ReturnType<typeof setTimeout>}

/**
 * Acts for the stores, admins and hub members that nobody has signed in as. It starts on hold, with
 * no timer running, so that nothing changes unexpectedly during a test.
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
    /**
     * Runs `act` after `afterMs`, on behalf of a store, an admin or a hub member. By then the data
     * may have changed, so `act` must check them first: the order may have been cancelled.
     */
    later(act: () => void, afterMs = A_MOMENT_MS) {
      const deed = {act, afterMs}
      waiting.add(deed)
      if (isPlaying) start(deed)
    },
    /** Starts the timers: from now on, each `act` runs after its `afterMs`. */
    play() {
      isPlaying = true
      waiting.forEach(start)
    },
    hold() {
      isPlaying = false
      waiting.forEach(stop)
    },
    /** Performs all waiting deeds now, oldest first, and also the new ones that they plan. */
    hurry: () => waiting.forEach(perform),
    forget() {
      waiting.forEach(stop)
      waiting.clear()
    },
  }
}
