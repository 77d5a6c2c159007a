import {useIsFocused} from '@react-navigation/native'
import {useEffect, useRef} from 'react'

import {sIsMember, sIsSignedIn} from '@/core/member/cells'
import {aQuellipBrand, type QuellipBrand} from '@/core/navigation/bannerTarget'
import {pushRoute, signInFirst} from '@/core/navigation/openRoute'
import {useCellValue} from '@/core/state/useCell'

/**
 * Takes a member to the checkout of the chosen brand, and a guest to sign-in. Two stacks can hold
 * a brand list; only the one in front acts.
 */
export function useOpenChosenBrand() {
  const brand = useCellValue(aQuellipBrand)
  const isMember = useCellValue(sIsMember)
  const isGuest = !useCellValue(sIsSignedIn)
  const isFocused = useIsFocused()
  const askedToSignInFor = useRef<QuellipBrand>(null)

  useEffect(() => {
    if (!brand || !isFocused) return

    // After a sign-in the list mounts with its navigators, which take no move until that is done.
    const timer = setTimeout(() => {
      if (isMember) {
        pushRoute('Quellip')
      } else if (isGuest && askedToSignInFor.current !== brand) {
        // The choice outlives a sign-in that was given up: asking again would trap the guest.
        askedToSignInFor.current = brand
        signInFirst({stack: 'QuellipStack'})
      }
    })
    return () => clearTimeout(timer)
  }, [brand, isFocused, isGuest, isMember])
}
