import {NavigationContext} from '@react-navigation/native'
import {use, useEffect, useEffectEvent} from 'react'

import {takeBackKey, type BackHandler, type BackRank} from '../navigation/takeBackKey'

/**
 * Calls the handler when the phone's back key is pressed while the component's screen is in front.
 */
export function useBackBehave(handler: BackHandler, rank: BackRank = 'screen') {
  const navigation = use(NavigationContext)
  // Screens behind the one in front stay mounted, so their handlers have to ignore the key.
  const onBackPress = useEffectEvent(() => (navigation?.isFocused() ?? true) && handler())
  useEffect(() => takeBackKey(() => onBackPress(), rank), [rank])
}
