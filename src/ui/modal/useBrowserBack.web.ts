import {useEffectEvent, useLayoutEffect} from 'react'

/** The open sheets and dialogs, in the order in which they were shown. */
const openOverlays: {onBack: () => void}[] = []

/** Whether the app has asked for a step through the history that the browser has yet to begin. */
let isOwnStepDue = false

// The navigation library makes all its steps with `history.go`.
const {go} = History.prototype
history.go = delta => {
  isOwnStepDue = true
  go.call(history, delta)
}

if ('navigation' in window) window.navigation.addEventListener('navigate', takeBack)

/**
 * Makes the browser's Back close the uppermost sheet or dialog. Old browsers leave the screen
 * instead.
 */
export function useBrowserBack(isShown: boolean, onBack?: () => void) {
  const callOnBack = useEffectEvent(() => onBack?.())

  useLayoutEffect(() => {
    if (!isShown) return
    const overlay = {onBack: () => callOnBack()}
    openOverlays.push(overlay)
    return () => void openOverlays.splice(openOverlays.indexOf(overlay), 1)
  }, [isShown])
}

function takeBack(event: NavigateEvent) {
  if (event.navigationType !== 'traverse') return
  // In Firefox, `userInitiated` is always false.
  const isMembersStep = event.userInitiated || !isOwnStepDue
  isOwnStepDue = false

  // The history menu can take several steps at once. These leave the screen.
  const isOneStepBack = event.destination.index + 1 === window.navigation.currentEntry?.index
  const top = openOverlays.at(-1)
  if (!top || !event.cancelable || !isMembersStep || !isOneStepBack) return
  event.preventDefault()
  // `onBack` may go back itself, so it waits until the browser's own step has been cancelled.
  setTimeout(top.onBack)
}
