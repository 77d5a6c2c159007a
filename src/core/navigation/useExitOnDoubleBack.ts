import {useIsFocused} from '@react-navigation/native'
import {useEffect} from 'react'

import {backKey} from '@/platform/backKey'

import {showSnackbar} from '../snackbar'

const SECOND_PRESS_WITHIN_MS = 1500

/** For the first screen of a tab: the back key warns, and a second press closes the app. */
export function useExitOnDoubleBack(isEnabled = true) {
  const isActive = useIsFocused() && isEnabled

  useEffect(() => {
    if (!isActive) return
    let lastPressMs = -Infinity

    return backKey.subscribe(() => {
      showSnackbar('Tekan sekali lagi untuk keluar dari Aplikasi.')
      if (Date.now() - lastPressMs < SECOND_PRESS_WITHIN_MS) backKey.exitApp()
      lastPressMs = Date.now()
      return true
    })
  }, [isActive])
}
