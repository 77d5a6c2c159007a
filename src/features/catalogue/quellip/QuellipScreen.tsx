import {StackActions} from '@react-navigation/native'
import {useEffect} from 'react'

import {sIsMember} from '@/core/member/cells'
import {aQuellipBrand} from '@/core/navigation/bannerTarget'
import type {ScreenProps} from '@/core/navigation/routes'
import {resetCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {Screen} from '@/ui/layout/Screen'

import {QuellipWebView} from './components/QuellipWebView'

/** The checkout for the chosen brand, in a web page. */
export function QuellipScreen({navigation, route}: ScreenProps<'Quellip'>) {
  const brand = useCellValue(aQuellipBrand)
  const isMember = useCellValue(sIsMember)
  const isOpen = Boolean(brand) && isMember

  // With `source` and `target`, this screen closes even when another screen or tab is in front.
  useEffect(() => {
    if (isOpen) return
    const target = navigation.getState().key
    navigation.dispatch({...StackActions.pop(), source: route.key, target})
  }, [isOpen, navigation, route.key])

  // If the brand stayed chosen, the brand list would open this checkout again.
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
