/** `keepPace` adds `msUntilReady` to the page that a browser test has open. */
interface PacedWindow extends Window {
  msUntilReady?: (target: Element) => number
}

export const CONTROL = ':is(a, button, [role="button"], [role="tab"], [tabindex="0"])'

/**
 * Makes a test press buttons no faster than a person. The app ignores a press that comes too soon
 * after another, if it hits the same button or one that the first press has just brought up.
 * Buttons that were already there need no wait, so `keepPace` remembers them.
 *
 * This function runs in the page, so it can't use anything else from this module.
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
  // A field reacts when Enter goes down, a button when it comes up.
  addEventListener('keydown', noteKey, true)
  addEventListener('keyup', noteKey, true)

  // The browser's Back shows an earlier screen, which a person has to look at anew.
  addEventListener('popstate', () => readyControls.clear())

  /**
   * A person needs a moment to see a dialog. The moment begins when the driver first finds the
   * dialog, since a slow answer may open it long after the press.
   */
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

/**
 * Returns how long the driver must wait before it presses `target`, so that it is no faster than a
 * person. Runs in the page.
 */
export const msUntilReady = (target: Element) => (window as PacedWindow).msUntilReady?.(target) ?? 0
