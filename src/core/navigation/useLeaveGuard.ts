import {
  StackActions,
  useNavigation,
  useRoute,
  type NavigationAction,
} from '@react-navigation/native'
import {useEffect, useEffectEvent, useRef, useState} from 'react'

import {aWasRefused} from '../member/cells'
import {showSnackbar, SNACKBAR_LONG_MS} from '../snackbar'
import {readCell, watchMember} from '../state/cells'
import {useCloseScreen} from './useCloseScreen'

const SIGN_IN_OR_LOSE =
  'Masuk dulu agar tulisanmu tidak hilang. Tekan kembali sekali lagi untuk keluar tanpa menyimpannya.'

let warnedAtMs = -Infinity

/**
 * Warns of unsaved work after the server has ended the session. The screen and its dialog are
 * hidden then, so a snackbar appears instead.
 */
function warnOnce() {
  if (!readCell(aWasRefused) || Date.now() - warnedAtMs < SNACKBAR_LONG_MS) return false
  warnedAtMs = Date.now()
  showSnackbar(SIGN_IN_OR_LOSE, SNACKBAR_LONG_MS)
  return true
}

export type LeaveGuard = ReturnType<typeof useLeaveGuard>

/**
 * Keeps a screen with unsaved work open. While `isAsking`, show a dialog with `stay` and `goOn`.
 */
export function useLeaveGuard(hasWorkToLose = () => true) {
  const navigation = useNavigation()
  const {name, params} = useRoute()
  const screen = useCloseScreen()
  const [heldMove, setHeldMove] = useState<NavigationAction>()
  const mayLeave = useRef(false)
  const mustAsk = useEffectEvent(hasWorkToLose)
  const [hasMemberLeft] = useState(watchMember)

  useEffect(
    () =>
      navigation.addListener('beforeRemove', event => {
        if (mayLeave.current || !mustAsk()) return
        if (hasMemberLeft()) {
          if (warnOnce()) event.preventDefault()
          return
        }
        event.preventDefault()
        setHeldMove(event.data.action)
        // A screen shows its dialogs only while it is in front, so it is brought to the front.
        if (!navigation.isFocused()) navigation.dispatch(StackActions.popTo(name, params))
      }),
    [navigation, name, params, hasMemberLeft],
  )

  function release() {
    mayLeave.current = true
    setHeldMove(undefined)
  }

  function goOn() {
    release()
    if (heldMove) navigation.dispatch(heldMove)
  }

  return {
    isAsking: heldMove !== undefined,
    stay: () => setHeldMove(undefined),
    goOn,
    isOpen: screen.isOpen,
    /** After this call, the member can leave the screen without being asked. */
    release,
    /** Closes this screen without asking. */
    leave() {
      release()
      screen.close()
    },
  }
}
