import {useEffect} from 'react'

/** Has the browser ask before a reload or a closed tab throws unsaved work away. */
export function useUnloadWarning(hasUnsavedWork: boolean) {
  useEffect(() => {
    if (!hasUnsavedWork) return
    const ask = (event: Event) => event.preventDefault()
    window.addEventListener('beforeunload', ask)
    return () => window.removeEventListener('beforeunload', ask)
  }, [hasUnsavedWork])
}
