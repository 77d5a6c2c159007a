const LINE_PX = 40
const PAGE_SHARE = 0.875
/**
 * Where to look for the list to scroll, as shares of the window's height. The lower half comes
 * first, since an open sheet may cover only that.
 */
const PROBES = [0.6, 0.8, 0.3]

const TAKES_ALL_KEYS = 'input, textarea, select, video, [role="slider"]'
const TAKES_SPACE = 'button, [role]:not([tabindex="-1"])[tabindex]'

/**
 * Without this, the wheel beside the app's column and keys such as Page Down would scroll nothing.
 */
export function scrollFromAnywhere() {
  addEventListener('wheel', scrollByWheel, {passive: true})
  addEventListener('keydown', scrollByKey)
}

function scrollByWheel({target, ctrlKey, deltaY, deltaMode}: WheelEvent) {
  if (target !== document.documentElement || ctrlKey) return
  const top = deltaMode === WheelEvent.DOM_DELTA_PIXEL ? deltaY : deltaY * LINE_PX
  listInFront()?.scrollBy({top})
}

function scrollByKey(event: KeyboardEvent) {
  const distanceIn = distanceOf(event)
  const list = distanceIn && !isTaken(event) && listInFront()
  if (!list) return
  event.preventDefault()
  list.scrollBy({top: distanceIn(list), behavior: event.repeat ? 'auto' : 'smooth'})
}

function distanceOf({key, shiftKey}: KeyboardEvent) {
  const page = (list: Element) => list.clientHeight * PAGE_SHARE
  const distances: Partial<Record<string, (list: Element) => number>> = {
    ArrowDown: () => LINE_PX,
    ArrowUp: () => -LINE_PX,
    PageDown: page,
    PageUp: list => -page(list),
    ' ': list => (shiftKey ? -page(list) : page(list)),
    End: list => list.scrollHeight,
    Home: list => -list.scrollHeight,
  }
  return distances[key]
}

/**
 * Whether the app must not scroll for this key, because the browser or the control with the focus
 * uses it.
 */
function isTaken({target, key, defaultPrevented, altKey, ctrlKey, metaKey}: KeyboardEvent) {
  if (defaultPrevented || altKey || ctrlKey || metaKey || !(target instanceof Element)) return true
  if (target.matches(TAKES_ALL_KEYS) || (key === ' ' && target.matches(TAKES_SPACE))) return true
  return listAround(target) !== undefined
}

function listInFront() {
  return PROBES.map(share => document.elementFromPoint(innerWidth / 2, innerHeight * share))
    .map(listAround)
    .find(Boolean)
}

function listAround(element: Element | null): Element | undefined {
  if (!element) return undefined
  const isList =
    element.scrollHeight > element.clientHeight &&
    /auto|scroll/.test(getComputedStyle(element).overflowY)
  return isList ? element : listAround(element.parentElement)
}
