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
     * Plans a deed. The data may change before `act` runs, so `act` must check that it still
     * applies.
     */
    later(act: () => void, afterMs = A_MOMENT_MS) {
      const deed = {act, afterMs}
      waiting.add(deed)
      if (isPlaying) start(deed)
    },
    /** Starts the timers: from now on, each deed is done after its `afterMs`. */
    play() {
      isPlaying = true
      waiting.forEach(start)
    },
    hold() {
      isPlaying = false
      waiting.forEach(stop)
    },
    /** Does all waiting deeds at once, oldest first, and also those that they lead to. */
    hurry: () => waiting.forEach(perform),
    forget() {
      waiting.forEach(stop)
      waiting.clear()
    },
  }
}
