import {useFocusEffect} from '@react-navigation/native'
import {useCallback} from 'react'

import {backKey} from '@/platform/backKey/backKey'

import {showSnackbar} from '../snackbar'
import {takeBackKey} from './takeBackKey'

const SECOND_PRESS_WITHIN_MS = 1500

/** For the first screen of a tab: the back key warns, and a second press closes the app. */
export function useExitOnDoubleBack(isEnabled = true) {
  // Not `useIsFocused`, which would redraw the screen at every change of tab.
  useFocusEffect(useCallback(() => (isEnabled ? warnThenExit() : undefined), [isEnabled]))
}

function warnThenExit() {
  let lastPressMs = -Infinity

  return takeBackKey(() => {
    showSnackbar('Tekan sekali lagi untuk keluar dari Aplikasi.')
    if (Date.now() - lastPressMs < SECOND_PRESS_WITHIN_MS) backKey.exitApp()
    lastPressMs = Date.now()
    return true
  })
}
