/*
 * Shows the switch and the two web pages behind a feature flag, with the coming-soon page as the
 * other outcome. The switch and the pages share one cell, which is reset when the screen loses
 * focus.
 */
import {useIsFocused} from '@react-navigation/native'
import {useEffect} from 'react'

import {withFeatureFlag} from '@/core/remoteConfig/withFeatureFlag'
import {resetCell} from '@/core/state/cells'
import {Screen} from '@/ui/layout/Screen'

import {ArenaComingSoon} from './ArenaComingSoon'
import {aSwitchLinkArena} from './arenaState'
import {ArenaSwitch} from './ArenaSwitch'
import {ArenaWebviewNavigator} from './ArenaWebviewNavigator'

/** The screen "Do Viviz", with the web pages of the tournaments and the teams. */
export const Arena = withFeatureFlag('DOVIVIZ')(ArenaComingSoon)(ArenaView)

function ArenaView() {
  const isFocused = useIsFocused()
  // The cleanup runs on blur, and on unmount while focused.
  useEffect(() => (isFocused ? () => resetCell(aSwitchLinkArena) : undefined), [isFocused])

  return (
    <Screen edges={['bottom']}>
      <ArenaSwitch />
      <ArenaWebviewNavigator />
    </Screen>
  )
}
