import {useEffect} from 'react'

import {listenTo} from '../common/browserPage'

/** Has the browser ask before a reload or a closed tab throws unsaved work away. */
export function useUnloadWarning(hasUnsavedWork: boolean) {
  useEffect(() => {
    if (hasUnsavedWork) return listenTo(window, 'beforeunload', event => event.preventDefault())
  }, [hasUnsavedWork])
}
