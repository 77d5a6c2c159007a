import {useRef} from 'react'

import {useIsOnScreen} from '@/core/hooks/useIsOnScreen'
import {useOnForeground} from '@/core/hooks/useOnForeground'
import {useOnReturn} from '@/core/hooks/useOnReturn'

import type {CartDesign} from '../state/designs'
import {rereadInTurn} from './rereadCart'

/** Shows what has become of the cart while the app was away, as after a payment on the web. */
export function useCartCatchUp(design: CartDesign) {
  const isOnScreen = useIsOnScreen()
  const hasMissedOne = useRef(false)

  async function lookAgain() {
    hasMissedOne.current = false
    // Whose session ends at this moment sees the cart again only after signing in.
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
