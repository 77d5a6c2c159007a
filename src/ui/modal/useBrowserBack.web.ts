import {useEffectEvent, useLayoutEffect} from 'react'

/** The open sheets and dialogs, in the order in which they were shown. */
const openOverlays: {onBack: () => void}[] = []

/** After the app has stepped through the history, the browser tells of it within this time. */
const OWN_STEP_MS = 1000
let ownStep: ReturnType<typeof setTimeout> | undefined

// The navigation library makes all its steps with `history.go`.
const {go} = History.prototype
history.go = delta => {
  clearTimeout(ownStep)
  ownStep = setTimeout(() => (ownStep = undefined), OWN_STEP_MS)
  go.call(history, delta)
}

/**
 * Makes the browser's Back close the uppermost sheet or dialog. Old browsers leave the screen
 * instead.
 */
export function useBrowserBack(isShown: boolean, onBack?: () => void) {
  const callOnBack = useEffectEvent(() => onBack?.())

  useLayoutEffect(() => {
    if (!isShown || !('navigation' in window)) return
    const overlay = {onBack: () => callOnBack()}
    openOverlays.push(overlay)
    // One listener serves all overlays: adding it again changes nothing.
    window.navigation.addEventListener('navigate', takeBack)

    return () => void openOverlays.splice(openOverlays.indexOf(overlay), 1)
  }, [isShown])
}

function takeBack(event: NavigateEvent) {
  const top = openOverlays.at(-1)
  if (!top || !event.cancelable || !isMembersStepBack(event)) return
  event.preventDefault()
  // `onBack` may go back itself, so it waits until the browser's own step has been cancelled.
  setTimeout(top.onBack)
}

/**
 * Whether the member pressed Back. The app's own steps and the history menu don't count. In
 * Firefox, `userInitiated` is always false.
 */
const isMembersStepBack = ({navigationType, userInitiated, destination}: NavigateEvent) =>
  navigationType === 'traverse' &&
  (userInitiated || !ownStep) &&
  destination.index + 1 === window.navigation.currentEntry?.index
