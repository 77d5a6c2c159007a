import type {NativeTouchEvent} from 'react-native'

/** Presses with shorter pauses than this belong to one series, such as a double tap. */
const PAUSE_MS = 500

/** A press this soon after a sheet or dialog has opened was meant for the screen below. */
const SHEET_GUARD_MS = 200

/** A press by a finger, a mouse or a key. */
type Press = {timeStamp: number; nativeEvent?: Partial<NativeTouchEvent>} | undefined

/** When the press happened. On a phone, `timeStamp` can be late, so `nativeEvent` comes first. */
export const momentOf = (press: Press) => press?.nativeEvent?.timestamp || press?.timeStamp

/**
 * Counts the series of quick presses, such as double taps. A press after a pause begins a new one.
 */
let run = 0
let last = {ms: -Infinity, wasOnTab: false}
let sceneSince = 0
let sheetOpenedMs = -Infinity

/**
 * The number of the current series of quick presses. A control stores it when it appears, so that
 * `admitPress` can ignore the rest of that series.
 */
export const currentRun = () => run

/**
 * Call it when a screen, sheet or dialog opens, closes or changes, to ignore the rest of a double
 * tap.
 */
export function changeScene() {
  sceneSince = run
}

/** Call it when a sheet or dialog opens, to ignore presses that were meant for the screen below. */
export function noteSheetOpened() {
  changeScene()
  // Not `Date.now()`: presses are timed by this clock too.
  sheetOpenedMs = performance.now()
}

/**
 * Records a press, so that a quick second one can't confirm a dialog that the first has opened.
 * Text fields call it for Enter.
 */
export function notePress(press: Press, isOnTab = false) {
  const ms = momentOf(press)
  if (!ms) return
  if (ms - last.ms >= PAUSE_MS) run += 1
  last = {ms, wasOnTab: isOnTab}
}

/** False if this series of quick presses began before the control or the screen appeared. */
export function admitPress(press: Press, since: number, isOnTab: boolean) {
  const ms = momentOf(press)
  // Only tests have presses without a time.
  if (!ms) return true

  // Accepts quick presses on one tab after another: tabs stay in place, so no press hits something
  // else by mistake.
  const isNextTab = isOnTab && last.wasOnTab
  notePress(press, isOnTab)
  if (ms < sheetOpenedMs + SHEET_GUARD_MS) changeScene()
  return isNextTab || Math.max(since, sceneSince) < run
}
