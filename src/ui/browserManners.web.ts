/*
 * Supplies the browser's keyboard, mouse and focus behaviour, mostly as props to spread on a view.
 * The key handlers turn a key into a DOM `click()`, so a key press takes the same path as a mouse
 * press. Both `pressOnSpace` and `pressOnEnter` build on `pressOnce`, which drops repeated keys
 * before their own handlers run.
 */
import {createElement, type ChangeEvent, type KeyboardEvent, type MouseEvent} from 'react'

export const stopClicks = {onClick: (event: MouseEvent) => event.stopPropagation()}

const SPACE_ROLES = new Set(['switch', 'checkbox', 'radio', 'tab'])

const pressOnce = {
  // Runs in the capture phase, so that stopping the event here keeps it from every `onKeyDown`
  // below.
  onKeyDownCapture(event: KeyboardEvent<HTMLElement>) {
    const isPressing = event.key === 'Enter' || event.key === ' '
    // A key held in a child, such as a text field, keeps repeating.
    if (!event.repeat || !isPressing || event.target !== event.currentTarget) return
    event.preventDefault()
    event.stopPropagation()
  },
}

const pressOnSpace = {
  ...pressOnce,
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    if (event.key !== ' ' || event.target !== event.currentTarget) return
    // Otherwise the space bar would also scroll the page.
    event.preventDefault()
    event.currentTarget.click()
  },
}

export const pressByKey = (role = '') => (SPACE_ROLES.has(role) ? pressOnSpace : pressOnce)

/**
 * Must be spread after the caller's props, or their `aria-selected` would stay.
 */
export const pressedState = (isChosen?: boolean) => ({
  'aria-pressed': isChosen,
  'aria-selected': undefined,
})

export const isHeldKey = ({nativeEvent}: {nativeEvent: {repeat?: boolean}}) =>
  Boolean(nativeEvent.repeat)

export const caretOf = ({target}: ChangeEvent<HTMLInputElement>) => target.selectionEnd ?? undefined

export const inert = {inert: true}

export const HAS_NATIVE_DRIVER = false

export const noFocusRing = {outlineStyle: 'none'}

export const pressOnEnter = {
  role: 'link',
  tabIndex: 0,
  ...pressOnce,
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    if (event.key !== 'Enter') return
    // Without this, Enter on a link inside a pressable area would press that area too.
    event.stopPropagation()
    event.preventDefault()
    event.currentTarget.click()
  },
}

export function longPressOnEnter(label: string, onLongPress?: () => void) {
  if (!onLongPress) return {}

  function onKeyDown(event: KeyboardEvent<HTMLElement>) {
    if (event.key !== 'Enter' || event.target !== event.currentTarget) return
    event.preventDefault()
    onLongPress?.()
  }
  return {role: 'group', 'aria-label': label, tabIndex: 0, onKeyDown}
}

export const stepOnArrows = {
  onKeyDown({key, target}: KeyboardEvent<HTMLElement>) {
    const {previousElementSibling, nextElementSibling} = target as Element
    // On the second of three choices, ArrowRight gives the third. At either end, or for another
    // key, there is no element and nothing happens.
    const neighbour = {ArrowLeft: previousElementSibling, ArrowRight: nextElementSibling}[key]
    if (!(neighbour instanceof HTMLElement)) return
    neighbour.focus()
    neighbour.click()
  },
}

/**
 * A `hitSlop` of 10 gives an inset of -10: the child reaches 10 pixels past each edge, behind the
 * content.
 */
export const slopArea = (hitSlop: number) =>
  createElement('span', {style: {position: 'absolute', inset: -hitSlop, zIndex: -1}})

export const keepFocus = {onMouseDown: (event: MouseEvent) => event.preventDefault()}

export function afterPress(work: () => void) {
  const isPressing = document.querySelector(':active') !== null
  // The click follows `mouseup`, so the timeout lets it be handled before `work` runs.
  if (isPressing) addEventListener('mouseup', () => setTimeout(work), {once: true})
  else work()
}

export const growsWithText = {fieldSizing: 'content'}
