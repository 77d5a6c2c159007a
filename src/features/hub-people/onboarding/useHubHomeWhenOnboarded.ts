import {useNavigation, type NavigationProp} from '@react-navigation/native'
import {useEffect} from 'react'

import {useIsOnScreen} from '@/core/hooks/useIsOnScreen'
import type {HubRoutes} from '@/core/navigation/routes'

/** Replaces the onboarding by the hub's home, so that Back doesn't return to it. */
export function useHubHomeWhenOnboarded(isOnboarded: boolean) {
  const navigation = useNavigation<NavigationProp<HubRoutes>>()
  const isDue = useIsOnScreen() && isOnboarded

  useEffect(() => {
    if (isDue) navigation.reset({index: 0, routes: [{name: 'HomeHub'}]})
  }, [isDue, navigation])
}
