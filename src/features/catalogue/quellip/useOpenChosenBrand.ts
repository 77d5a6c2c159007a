import {useIsFocused} from '@react-navigation/native'
import {useEffect, useRef} from 'react'

import {sIsMember, sIsSignedIn} from '@/core/member/cells'
import {aQuellipBrand, type QuellipBrand} from '@/core/navigation/bannerTarget'
import {pushRoute, signInFirst} from '@/core/navigation/openRoute'
import {useCellValue} from '@/core/state/useCell'

/** When a brand is chosen, opens its checkout for a member, or the sign-in for a guest. */
export function useOpenChosenBrand() {
  const brand = useCellValue(aQuellipBrand)
  const isMember = useCellValue(sIsMember)
  const isGuest = !useCellValue(sIsSignedIn)
  const isFocused = useIsFocused()
  const askedToSignInFor = useRef<QuellipBrand>(null)

  useEffect(() => {
    // The list of brands can be open in two stacks. Only the visible one may open the checkout.
    if (!brand || !isFocused) return

    // After a sign-in, this effect runs before the navigators around the list are ready, so the
    // timer waits for them.
    const timer = setTimeout(() => {
      if (isMember) {
        pushRoute('Quellip')
      } else if (isGuest && askedToSignInFor.current !== brand) {
        // A guest may come back here without signing in. The sign-in must not open again.
        askedToSignInFor.current = brand
        signInFirst({stack: 'QuellipStack'})
      }
    })
    return () => clearTimeout(timer)
  }, [brand, isFocused, isGuest, isMember])
}
