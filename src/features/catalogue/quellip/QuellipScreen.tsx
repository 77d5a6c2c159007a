import {StackActions} from '@react-navigation/native'
import {useEffect} from 'react'

import {sIsMember} from '@/core/member/cells'
import {aQuellipBrand} from '@/core/navigation/bannerTarget'
import type {ScreenProps} from '@/core/navigation/routes'
import {resetCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {Screen} from '@/ui/layout/Screen'

import {QuellipWebView} from './components/QuellipWebView'

/** The web checkout. It is open for as long as a member has a brand chosen. */
export function QuellipScreen({navigation, route}: ScreenProps<'Quellip'>) {
  const brand = useCellValue(aQuellipBrand)
  const isMember = useCellValue(sIsMember)
  const isOpen = Boolean(brand) && isMember

  // Aimed at this very screen: another one, or another tab, may be in front by now.
  useEffect(() => {
    if (isOpen) return
    const target = navigation.getState().key
    navigation.dispatch({...StackActions.pop(), source: route.key, target})
  }, [isOpen, navigation, route.key])

  // Taken off its stack by a link or the browser, it must not leave a brand that opens it again.
  useEffect(
    () => navigation.addListener('beforeRemove', () => resetCell(aQuellipBrand)),
    [navigation],
  )

  return (
    <Screen>
      {brand && isMember && (
        <QuellipWebView key={`${brand.brandId}/${brand.brandSlug}`} brand={brand} />
      )}
    </Screen>
  )
}
