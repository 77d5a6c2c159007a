import {
  StackActions,
  useNavigation,
  useRoute,
  type NavigationAction,
} from '@react-navigation/native'
import {useEffect, useEffectEvent, useRef, useState} from 'react'

import {sIsSignedIn} from '../member/cells'
import {readCell} from '../state/cells'
import {useCloseScreen} from './useCloseScreen'

export type LeaveGuard = ReturnType<typeof useLeaveGuard>

/**
 * Holds back whatever would close the screen (its arrow, the back key, a browser's Back, a link)
 * until the member has answered the screen's question.
 */
export function useLeaveGuard(hasWorkToLose = () => true) {
  const navigation = useNavigation()
  const {name, params} = useRoute()
  const screen = useCloseScreen()
  const [heldMove, setHeldMove] = useState<NavigationAction>()
  const mayLeave = useRef(false)
  const mustAsk = useEffectEvent(hasWorkToLose)

  useEffect(
    () =>
      navigation.addListener('beforeRemove', event => {
        // A session that has ended takes its screens with it.
        if (mayLeave.current || !readCell(sIsSignedIn) || !mustAsk()) return
        event.preventDefault()
        setHeldMove(event.data.action)
        // Only the screen in front shows its dialogs.
        if (!navigation.isFocused()) navigation.dispatch(StackActions.popTo(name, params))
      }),
    [navigation, name, params],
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
    /** Once nothing can be lost any more, no way out asks. */
    release,
    /** After a save: closes this very screen without asking, whichever is in front by then. */
    leave() {
      release()
      screen.close()
    },
  }
}
