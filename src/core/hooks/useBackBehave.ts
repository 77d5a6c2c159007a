import {NavigationContext} from '@react-navigation/native'
import {use, useEffect, useEffectEvent} from 'react'

import {takeBackKey, type BackHandler, type BackRank} from '../navigation/takeBackKey'

/** Takes the phone's back key while its screen is in front. Returning true consumes the press. */
export function useBackBehave(handler: BackHandler, rank: BackRank = 'screen') {
  const navigation = use(NavigationContext)
  // Screens lower in the stack and tabs that were left stay mounted.
  const onBackPress = useEffectEvent(() => (navigation?.isFocused() ?? true) && handler())
  useEffect(() => takeBackKey(() => onBackPress(), rank), [rank])
}
