import {useEffect, useRef, type ReactNode} from 'react'

import {useIsOnScreen} from '@/core/hooks/useIsOnScreen'

import type {FocusScopeProps} from './FocusScope'
import {useDocumentTitle} from './useDocumentTitle.web'

export function FocusScope({isTab, title, children}: FocusScopeProps) {
  const isOnScreen = useIsOnScreen()
  useFocusOnReturn(isOnScreen)
  useDocumentTitle(title, isOnScreen)
  return isTab ? <TabScope>{children}</TabScope> : children
}

/**
 * The control that had the focus last. `document.activeElement` can't be used for this: it forgets
 * a control as soon as its screen is hidden.
 */
let lastFocused: EventTarget | null = null
addEventListener('focusin', ({target}) => {
  lastFocused = target
})

/**
 * When the member comes back to a screen, focuses the control that was pressed before they left. A
 * text field is not focused, since that would open the keyboard.
 */
function useFocusOnReturn(isOnScreen: boolean) {
  const ledAway = useRef<EventTarget>(null)

  useEffect(() => {
    if (!isOnScreen) {
      ledAway.current = lastFocused
      return
    }
    const control = ledAway.current
    if (!(control instanceof HTMLElement) || control.matches('input, textarea')) return
    // `TabScope` first has to remove `inert` from the tab around the screen, so this waits one
    // frame.
    const frame = requestAnimationFrame(() => {
      if (document.activeElement === document.body) control.focus({preventScroll: true})
    })
    return () => cancelAnimationFrame(frame)
  }, [isOnScreen])
}

/**
 * Makes a main tab `inert` while it is not selected, so that the Tab key skips it. Removing `inert`
 * is slow, because the browser then restyles the whole main tab. So `inert` is not set until the
 * member presses a key.
 */
function TabScope({children}: {children: ReactNode}) {
  const isOnScreen = useIsOnScreen()
  const scope = useRef<HTMLDivElement>(null)

  useEffect(() => {
    const tab = scope.current
    if (isOnScreen || !tab) return
    const {activeElement} = document
    if (activeElement instanceof HTMLElement && tab.contains(activeElement)) activeElement.blur()

    const closeToKeys = () => tab.toggleAttribute('inert', true)
    addEventListener('keydown', closeToKeys, {capture: true})
    return () => {
      removeEventListener('keydown', closeToKeys, {capture: true})
      tab.removeAttribute('inert')
    }
  }, [isOnScreen])

  return (
    <div ref={scope} style={NO_BOX}>
      {children}
    </div>
  )
}

const NO_BOX = {display: 'contents'}
