import {useEffect} from 'react'

/**
 * When the sheet closes, focuses the control that opened it. react-native-web does so right
 * afterwards, but it would also scroll the list behind the sheet to that control.
 */
export function useFocusReturn(isShown: boolean) {
  useEffect(() => {
    if (!isShown) return
    const opener = document.activeElement
    return () => {
      if (opener instanceof HTMLElement) opener.focus({preventScroll: true})
    }
  }, [isShown])
}
