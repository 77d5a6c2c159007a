import {useEffect} from 'react'

import {listenTo} from '../common/browserPage'

let isOpeningApp = false

/** Makes the browser warn the member before a reload or a closed tab loses unsaved work. */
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
