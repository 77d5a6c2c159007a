import {useRef} from 'react'

import {useIsOnScreen} from '@/core/hooks/useIsOnScreen'
import {useOnForeground} from '@/core/hooks/useOnForeground'
import {useOnReturn} from '@/core/hooks/useOnReturn'

import type {CartDesign} from '../state/designs'
import {rereadInTurn} from './rereadCart'

/** Loads the cart again when the member returns to the app, perhaps after paying in the browser. */
export function useCartCatchUp(design: CartDesign) {
  const isOnScreen = useIsOnScreen()
  const hasMissedOne = useRef(false)

  async function lookAgain() {
    hasMissedOne.current = false
    // If the session ends during the load, the load fails. `useOnReturn` repeats it when the member
    // has signed in again.
    if (!(await rereadInTurn(design))) hasMissedOne.current = true
  }

  useOnForeground(() => {
    if (isOnScreen) void lookAgain()
    else hasMissedOne.current = true
  })
  useOnReturn(() => {
    if (hasMissedOne.current) void lookAgain()
  })
}
