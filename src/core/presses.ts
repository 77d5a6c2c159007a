import type {NativeTouchEvent} from 'react-native'

/**
 * Presses with shorter pauses than this belong together, such as those of a double tap. If the
 * first one opens a dialog, nobody can have read it yet, so the others must not confirm it.
 */
const PAUSE_MS = 500

/**
 * A press this soon after a sheet or dialog has opened is ignored: the finger was aiming at the
 * screen below.
 */
const SHEET_GUARD_MS = 200

/** A press by a finger, a mouse or a key. */
type Press = {timeStamp: number; nativeEvent?: Partial<NativeTouchEvent>} | undefined

/**
 * When the press happened, by the clock of `performance.now()`. On a phone, `timeStamp` can be late
 * after a slow redraw, so `nativeEvent` comes first. Only tests have presses without a time.
 */
export const momentOf = (press: Press) => press?.nativeEvent?.timestamp || press?.timeStamp

/**
 * Counts series of quick presses. A press that follows the last one without a pause belongs to the
 * same series.
 */
let run = 0
let last = {ms: -Infinity, wasOnTab: false}
let sceneSince = 0
let sheetOpenedMs = -Infinity

/**
 * The number of the current series of quick presses. Call it when a control appears, and pass the
 * result to `admitPress` as `since`. The control then ignores the rest of the series, such as the
 * second press of a double tap.
 */
export const currentRun = () => run

/**
 * Call it when another screen comes to the front, and when a sheet or dialog opens, closes or
 * changes. Every control then ignores the rest of a series of quick presses.
 */
export function changeScene() {
  sceneSince = run
}

/**
 * Call it when a sheet or dialog opens. A press in the next moment is ignored, because it was meant
 * for the screen below.
 */
export function noteSheetOpened() {
  changeScene()
  sheetOpenedMs = performance.now()
}

/**
 * Notes the time of a press. `admitPress` does so itself. A text field calls this for Enter, so
 * that a second Enter can't confirm the dialog that the first one has opened.
 */
export function notePress(press: Press, isOnTab = false) {
  const ms = momentOf(press)
  if (!ms) return
  if (ms - last.ms >= PAUSE_MS) run += 1
  last = {ms, wasOnTab: isOnTab}
}

/**
 * Whether the app should react to a press. It doesn't if the control or the screen has appeared
 * during the same series of quick presses, since the finger was aiming at something else.
 */
export function admitPress(press: Press, since: number, isOnTab: boolean) {
  const ms = momentOf(press)
  if (!ms) return true

  // Quick presses on one tab after another all count: tabs stay in place, so the next press can't
  // hit something else by mistake.
  const isNextTab = isOnTab && last.wasOnTab
  notePress(press, isOnTab)
  if (ms < sheetOpenedMs + SHEET_GUARD_MS) changeScene()
  return isNextTab || Math.max(since, sceneSince) < run
}
