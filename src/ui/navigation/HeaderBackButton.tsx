import {NavigationContext} from '@react-navigation/native'
import {use} from 'react'

import {useBackBehave} from '@/core/hooks/useBackBehave'

import {BackArrow} from './BackArrow'

/** The back arrow of a screen's header. The phone's back key does the same as a tap on it. */
export function HeaderBackButton({onPress}: {onPress: () => void}) {
  const navigation = use(NavigationContext)

  useBackBehave(() => {
    // Screens lower in the stack and tabs that were left keep their buttons.
    if (navigation && !navigation.isFocused()) return false
    onPress()
    return true
  })

  return <BackArrow onPress={onPress} />
}
