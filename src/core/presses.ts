import type {NativeTouchEvent} from 'react-native'

/** Long enough to see that a press has brought up something new, and too short to have read it. */
const PAUSE_MS = 500

/** Nobody answers a dialog sooner than this: it came up under a finger that was on its way. */
const SURPRISE_MS = 200

/** By a finger, a mouse or a key. */
type Press = {timeStamp: number; nativeEvent?: Partial<NativeTouchEvent>} | undefined

/**
 * When the finger or the key was there, by the clock of `performance.now()`. A phone keeps the finger's
 * own time inside, and stamps the event when the app gets round to it: behind a slow redraw, that is late.
 * Only tests press without any time, and always count.
 */
export const momentOf = (press: Press) => press?.nativeEvent?.timestamp || press?.timeStamp

/** Presses that follow each other without a pause are one run, from a double tap to a hammering finger. */
let run = 0
let last = {ms: -Infinity, wasOnTab: false}
let sceneSince = 0
let surpriseMs = -Infinity

/** Names this moment, for what comes on screen now. */
export const currentRun = () => run

/**
 * Another screen came to the front, or a sheet or dialog opened, closed or became another one. All
 * that can be pressed now has just come on screen, even if it was there, covered, all along.
 */
export function changeScene() {
  sceneSince = run
}

/** A sheet or dialog came up, perhaps long after the press that asked for it. */
export function noteSheetOpened() {
  changeScene()
  surpriseMs = performance.now()
}

/** Enter in a field always counts; what it brings up must not take the next Enter. */
export function notePress(press: Press, isOnTab = false) {
  const ms = momentOf(press)
  if (!ms) return
  if (ms - last.ms >= PAUSE_MS) run += 1
  last = {ms, wasOnTab: isOnTab}
}

/**
 * Does a press count on a control that has been on screen since then? Only when that was before the
 * run began: else the finger had set out for something else, and would confirm what nobody has read.
 */
export function admitPress(press: Press, since: number, isOnTab: boolean) {
  const ms = momentOf(press)
  if (!ms) return true

  // Tabs stay in place while they change the screen.
  const isNextTab = isOnTab && last.wasOnTab
  notePress(press, isOnTab)
  if (ms < surpriseMs + SURPRISE_MS) changeScene()
  return isNextTab || Math.max(since, sceneSince) < run
}
