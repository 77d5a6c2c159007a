import {TabActions, useNavigation, useRoute} from '@react-navigation/native'
import {useEffect} from 'react'

import {aProfileData, sToken} from '@/core/member/cells'
import {useCellValue} from '@/core/state/useCell'
import {TopTabNavigator, TopTabScreen} from '@/ui/tabs/TopTabNavigator'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'
import {FIT_TO_SCREEN} from '@/ui/web/scripts'
import {WebPage} from '@/ui/web/WebPage'

import {arenaPageAddress, aSwitchLinkArena, TEAMS, TOURNAMENT, type ArenaPage} from './arenaState'

const ArenaTournament = () => <ArenaWebPage page={TOURNAMENT} />
const ArenaTeam = () => <ArenaWebPage page={TEAMS} />

/** The arena's two web pages. The member changes between them with `ArenaSwitch`. */
export function ArenaWebviewNavigator() {
  return (
    <TopTabNavigator
      hidesBar
      backBehavior="none"
      screenOptions={{lazy: false, swipeEnabled: false}}
    >
      <TopTabScreen name="ArenaTournament" component={ArenaTournament} />
      <TopTabScreen name="ArenaTeam" component={ArenaTeam} />
    </TopTabNavigator>
  )
}

function ArenaWebPage({page}: {page: ArenaPage}) {
  const token = useCellValue(sToken)
  const email = useCellValue(aProfileData)?.member_email
  const address = arenaPageAddress(page, {token, email})
  useShowWhenChosen(page)

  return (
    <View flex paddingHorizontal={spacings.space10}>
      <WebPage
        // A new URL needs a new frame, or the browser's Back button would return to the old URL.
        key={address}
        title={page.title}
        address={address}
        earlyScript={FIT_TO_SCREEN}
        script={FIT_TO_SCREEN}
      />
    </View>
  )
}

function useShowWhenChosen({link}: ArenaPage) {
  const navigation = useNavigation()
  const {name} = useRoute()
  const isChosen = useCellValue(aSwitchLinkArena) === link

  useEffect(() => {
    const tabs = navigation.getState()
    if (!isChosen || tabs?.routes[tabs.index]?.name === name) return
    // `target` limits the jump to these tabs. Otherwise it could bring the arena back while another
    // screen is in front.
    navigation.dispatch({...TabActions.jumpTo(name), target: tabs?.key})
  }, [isChosen, name, navigation])
}
