import {useFocusEffect, useNavigation} from '@react-navigation/native'
import {useCallback} from 'react'

import {backKey} from '@/platform/backKey/backKey'

import {showSnackbar} from '../snackbar'
import {takeBackKey} from './takeBackKey'

const SECOND_PRESS_WITHIN_MS = 1500

/** For the first screen of a tab: the back key warns, and a second press closes the app. */
export function useExitOnDoubleBack(isEnabled = true) {
  const {isFocused} = useNavigation()
  // Not `useIsFocused`, which would redraw the screen at every change of tab.
  useFocusEffect(
    useCallback(() => (isEnabled ? warnThenExit(isFocused) : undefined), [isEnabled, isFocused]),
  )
}

function warnThenExit(isFocused: () => boolean) {
  let lastPressMs = -Infinity

  return takeBackKey(() => {
    // A screen can lose the focus without a blur event, so this handler may still be registered.
    if (!isFocused()) return false
    showSnackbar('Tekan sekali lagi untuk keluar dari Aplikasi.')
    if (Date.now() - lastPressMs < SECOND_PRESS_WITHIN_MS) backKey.exitApp()
    lastPressMs = Date.now()
    return true
  })
}
