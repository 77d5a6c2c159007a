import {useNavigation, useRoute} from '@react-navigation/native'
import {use, type ReactNode} from 'react'

import {useTranslator} from '@/core/i18n/translator'
import {goBack} from '@/core/navigation/openRoute'
import {useExitOnDoubleBack} from '@/core/navigation/useExitOnDoubleBack'
import {Screen} from '@/ui/layout/Screen'
import {PageHeader} from '@/ui/navigation/PageHeader'

import {RouteLookContext, titleOf} from './routeTable'

type Props = {
  /** Leaves out the page's own header: the title and the back arrow. */
  isBare?: boolean
  /** What the back arrow in the page's own header does. */
  onBack?: () => void
  children: ReactNode
}

/** The page around a spinner or a message that takes the place of a screen. */
export function StandInPage({isBare, onBack = goBack, children}: Props) {
  const look = use(RouteLookContext)
  const translate = useTranslator()
  const isStartOfTab = useIsStartOfTab()
  useExitOnDoubleBack(isStartOfTab)

  if (look.header !== 'none') return <Screen edges={['bottom']}>{children}</Screen>

  return (
    <Screen edges={isStartOfTab ? ['top'] : ['top', 'bottom']}>
      {!isBare && (
        <PageHeader title={titleOf(look, translate)} onBack={isStartOfTab ? undefined : onBack} />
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
