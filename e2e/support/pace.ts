/** Only in the pages of journeys. */
interface PacedWindow extends Window {
  msUntilReady?: (target: Element) => number
}

export const CONTROL = ':is(a, button, [role="button"], [role="tab"], [tabindex="0"])'

/**
 * The app drops a press that follows another without a pause, when it hits what that one has only just
 * brought up, or the same button again. So the page notes what could be pressed before each run of
 * presses: a person needs to look at the rest first. It runs in the page, and must stand on its own.
 */
export function keepPace(controls: string) {
  const PAUSE_MS = 550
  const DIALOG_MS = 250
  const readyControls = new Map<Element, string | null>()
  const dialogsSeenAtMs = new WeakMap<Element, number>()
  let lastPressMs = -Infinity

  function lookAround() {
    const modal = [...document.querySelectorAll('[aria-modal="true"][role="dialog"]')].at(-1)
    readyControls.clear()
    for (const control of (modal ?? document).querySelectorAll(controls)) {
      const isInFront = !control.closest('[aria-hidden="true"]') && control.checkVisibility()
      if (isInFront) readyControls.set(control, control.ariaLabel)
    }
  }

  function notePress({timeStamp, target}: Event) {
    if (timeStamp - lastPressMs > PAUSE_MS) lookAround()
    lastPressMs = timeStamp
    const control = target instanceof Element && target.closest(controls)
    if (control) readyControls.delete(control)
  }
  const noteKey = (event: KeyboardEvent) => event.key === 'Enter' && notePress(event)
  addEventListener('click', notePress, true)
  // A field takes Enter when it goes down, a button when it comes up.
  addEventListener('keydown', noteKey, true)
  addEventListener('keyup', noteKey, true)

  // A browser's Back shows a screen that was there before, but had been covered since.
  addEventListener('popstate', () => readyControls.clear())

  /** A slow answer may bring a dialog up long after the press, and nobody answers it at once. */
  function msUntilDialogIsSeen(target: Element) {
    const dialog = target.closest('[aria-modal="true"]')
    if (!dialog) return 0
    const seenAtMs = dialogsSeenAtMs.get(dialog) ?? performance.now()
    dialogsSeenAtMs.set(dialog, seenAtMs)
    return seenAtMs + DIALOG_MS - performance.now()
  }

  const paced: PacedWindow = window
  paced.msUntilReady = target => {
    const control = target.closest(controls) ?? target
    const isReady = readyControls.get(control) === control.ariaLabel
    const restMs = isReady ? 0 : lastPressMs + PAUSE_MS - performance.now()
    return Math.max(restMs, msUntilDialogIsSeen(target))
  }
}

/** Runs in the page too. */
export const msUntilReady = (target: Element) => (window as PacedWindow).msUntilReady?.(target) ?? 0
