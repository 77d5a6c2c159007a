import {useEffect} from 'react'

import {listenTo} from '../common/browserPage'

let isOpeningApp = false

/** Has the browser ask before a reload or a closed tab throws unsaved work away. */
export function useUnloadWarning(hasUnsavedWork: boolean) {
  useEffect(() => {
    if (!hasUnsavedWork) return
    return listenTo(window, 'beforeunload', event => {
      if (!isOpeningApp) event.preventDefault()
    })
  }, [hasUnsavedWork])
}

/** For opening another app: the browser fires `beforeunload` although the page stays. */
export function withoutUnloadWarning(openApp: () => void) {
  isOpeningApp = true
  try {
    openApp()
  } finally {
    isOpeningApp = false
  }
}
