import {useEffectEvent, useLayoutEffect} from 'react'

/** The open sheets and dialogs, in the order in which they were shown. */
const openOverlays: {onBack: () => void}[] = []

/**
 * Makes the browser's Back close the uppermost sheet or dialog, as a phone's back key does, and
 * stay on the page. If the member presses Back again without touching the page in between, the
 * browser does go back. An old browser always does.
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
  // `onBack` runs after the browser has cancelled its own step back. If it closed a screen before
  // that, the app would go back twice.
  setTimeout(top.onBack)
}

/**
 * Whether the member pressed Back. The app also steps back by itself when it closes a screen, and
 * the browser's history menu can go back several steps at once.
 */
const isMembersStepBack = ({navigationType, userInitiated, destination}: NavigateEvent) =>
  navigationType === 'traverse' &&
  userInitiated &&
  destination.index + 1 === window.navigation.currentEntry?.index
