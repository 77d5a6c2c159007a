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
 * The last focused control. `document.activeElement` forgets a control as soon as its screen is
 * hidden.
 */
let lastFocused: EventTarget | null = null
addEventListener('focusin', ({target}) => {
  lastFocused = target
})

/**
 * When the member comes back to a screen, focuses the control that was pressed before they left.
 */
function useFocusOnReturn(isOnScreen: boolean) {
  const ledAway = useRef<EventTarget>(null)

  useEffect(() => {
    if (!isOnScreen) {
      ledAway.current = lastFocused
      return
    }
    const control = ledAway.current
    // Focusing a text field would open the keyboard.
    if (!(control instanceof HTMLElement) || control.matches('input, textarea')) return
    // `TabScope` first has to remove `inert` from the tab around the screen, so this waits one
    // frame.
    const frame = requestAnimationFrame(() => {
      if (document.activeElement === document.body) control.focus({preventScroll: true})
    })
    return () => cancelAnimationFrame(frame)
  }, [isOnScreen])
}

/** Keeps the keyboard focus out of a main tab that is not selected. */
function TabScope({children}: {children: ReactNode}) {
  const isOnScreen = useIsOnScreen()
  const scope = useRef<HTMLDivElement>(null)

  useEffect(() => {
    const tab = scope.current
    if (isOnScreen || !tab) return
    const {activeElement} = document
    if (activeElement instanceof HTMLElement && tab.contains(activeElement)) activeElement.blur()

    // `inert` keeps the focus out. It is set only once a key is pressed, since removing it is slow:
    // the browser then restyles the whole tab.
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
