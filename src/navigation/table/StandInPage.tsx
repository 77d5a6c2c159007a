import {useNavigation, useRoute} from '@react-navigation/native'
import {use, type ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {useTranslator} from '@/core/i18n/translator'
import {goBack} from '@/core/navigation/openRoute'
import {useExitOnDoubleBack} from '@/core/navigation/useExitOnDoubleBack'
import {Screen} from '@/ui/layout/Screen'
import {HeaderBackButton} from '@/ui/navigation/HeaderBackButton'
import {HeaderTitle} from '@/ui/navigation/HeaderTitle'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {RouteLookContext, titleOf} from './routeTable'

type Props = {
  /** Leaves out the header that it draws for a route without one. */
  isBare?: boolean
  children: ReactNode
}

/** The frame of whatever is drawn in place of a screen: the route's title and a way back. */
export function StandInPage({isBare, children}: Props) {
  const look = use(RouteLookContext)
  const translate = useTranslator()
  const isStartOfTab = useIsStartOfTab()
  useExitOnDoubleBack(isStartOfTab)

  if (look.header !== 'none') return <Screen edges={['bottom']}>{children}</Screen>

  return (
    <Screen edges={isStartOfTab ? ['top'] : ['top', 'bottom']}>
      {!isBare && (
        <View size="plain" style={styles.header}>
          <HeaderTitle>{titleOf(look, translate)}</HeaderTitle>
          {!isStartOfTab && (
            <View size="plain" style={styles.arrow}>
              <HeaderBackButton onPress={goBack} />
            </View>
          )}
        </View>
      )}
      {children}
    </Screen>
  )
}

function useIsStartOfTab() {
  const navigation = useNavigation()
  const {key} = useRoute()
  const state = navigation.getState()
  const isFirstOfStack = state?.routes[0]?.key === key
  return (
    state?.type === 'tab' || (isFirstOfStack && navigation.getParent()?.getState().type === 'tab')
  )
}

const styles = StyleSheet.create({
  header: {height: spacings.space56, alignItems: 'center', justifyContent: 'center'},
  arrow: {position: 'absolute', left: spacings.space16},
})
