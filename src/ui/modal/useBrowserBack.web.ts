import {useEffectEvent, useLayoutEffect} from 'react'

/** In the order in which they were shown. */
const openOverlays: {onBack: () => void}[] = []

/**
 * A browser's Back goes to the overlay on top, as the phone's key does, and the history stays as it
 * is. A browser lets a page refuse one Back after each press or key, and an old one none.
 */
export function useBrowserBack(isShown: boolean, onBack?: () => void) {
  const tellOwner = useEffectEvent(() => onBack?.())

  useLayoutEffect(() => {
    if (!isShown || !('navigation' in window)) return
    const overlay = {onBack: () => tellOwner()}
    openOverlays.push(overlay)
    // One listener serves all: adding it again changes nothing.
    window.navigation.addEventListener('navigate', takeBack)

    return () => void openOverlays.splice(openOverlays.indexOf(overlay), 1)
  }, [isShown])
}

function takeBack(event: NavigateEvent) {
  const top = openOverlays.at(-1)
  if (!top || !event.cancelable || !isMembersStepBack(event)) return
  event.preventDefault()
  // Only once the refusal is through: a screen that closes now would step back a second time.
  setTimeout(top.onBack)
}

/** The app steps back too, when it closes a screen; and the history's menu can leap further. */
const isMembersStepBack = ({navigationType, userInitiated, destination}: NavigateEvent) =>
  navigationType === 'traverse' &&
  userInitiated &&
  destination.index + 1 === window.navigation.currentEntry?.index
