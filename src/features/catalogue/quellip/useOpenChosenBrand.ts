import {useIsFocused} from '@react-navigation/native'
import {useEffect, useRef} from 'react'

import {sIsMember, sIsSignedIn} from '@/core/member/cells'
import {aQuellipBrand, type QuellipBrand} from '@/core/navigation/bannerTarget'
import {pushRoute, signInFirst} from '@/core/navigation/openRoute'
import {useCellValue} from '@/core/state/useCell'

/**
 * When a brand is chosen, opens its checkout for a member, or the sign-in for a guest. The list of
 * brands can be open in two stacks; only the one on screen reacts.
 */
export function useOpenChosenBrand() {
  const brand = useCellValue(aQuellipBrand)
  const isMember = useCellValue(sIsMember)
  const isGuest = !useCellValue(sIsSignedIn)
  const isFocused = useIsFocused()
  const askedToSignInFor = useRef<QuellipBrand>(null)

  useEffect(() => {
    if (!brand || !isFocused) return

    // After a sign-in, the list mounts together with its navigators, which can't navigate until
    // they are mounted. The timer waits for that.
    const timer = setTimeout(() => {
      if (isMember) {
        pushRoute('Quellip')
      } else if (isGuest && askedToSignInFor.current !== brand) {
        // A guest who leaves the sign-in comes back to this list, and the brand is still chosen.
        // Without this check, the sign-in would open again at once, and the guest could never use
        // the list.
        askedToSignInFor.current = brand
        signInFirst({stack: 'QuellipStack'})
      }
    })
    return () => clearTimeout(timer)
  }, [brand, isFocused, isGuest, isMember])
}
