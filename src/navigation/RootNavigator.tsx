/*
 * Builds the outermost navigator, whose first stack comes from a shared cell. On mount it also
 * starts the check for a forced update and sets the timer that hides the launch screen.
 */
import {createNativeStackNavigator} from '@react-navigation/native-stack'

import {hideSplashScreen} from '@/core/hideSplashScreen'
import {useMountEffect} from '@/core/hooks/useMountEffect'
import type {RouteParams} from '@/core/navigation/routes'
import {useCellValue} from '@/core/state/useCell'
import {colors} from '@/ui/theme/colors'

import {stayInPresentStack} from './addressBar/stayInPresentStack'
import {checkForForcedUpdate} from './ForceUpdateModal'
import {AfterAuthNavigator} from './stacks/AfterAuthNavigator'
import {BeforeAuthNavigator} from './stacks/BeforeAuthNavigator'
import {IntroductionNavigator} from './stacks/IntroductionNavigator'
import {aStartStack} from './startStack'

const Stack = createNativeStackNavigator<RouteParams>()

const SCREEN_OPTIONS = {headerShown: false, contentStyle: {backgroundColor: colors.background}}

/** Time for the first screen to draw behind the launch screen. */
const LAUNCH_SCREEN_MS = 500

/** Shows one of three stacks: the introduction, a member's or a guest's. */
export function RootNavigator() {
  const startStack = useCellValue(aStartStack)

  useMountEffect(() => {
    // Not awaited, so a slow answer delays neither the timer nor the first screen.
    void checkForForcedUpdate()
    const timer = setTimeout(hideSplashScreen, LAUNCH_SCREEN_MS)
    return () => clearTimeout(timer)
  })

  // `initialRouteName` counts only when the navigator first builds its state, so a later change of
  // the cell doesn't switch stacks by itself. If the cell holds null, the name is undefined and
  // the first screen declared, IntroductionStack, is the default. An initial state that the
  // container got from a URL takes precedence over both.
  return (
    <Stack.Navigator
      initialRouteName={startStack ?? undefined}
      screenOptions={SCREEN_OPTIONS}
      UNSTABLE_router={stayInPresentStack}
    >
      <Stack.Screen name="IntroductionStack" component={IntroductionNavigator} />
      <Stack.Screen name="AfterAuthStack" component={AfterAuthNavigator} />
      <Stack.Screen name="BeforeAuthStack" component={BeforeAuthNavigator} />
    </Stack.Navigator>
  )
}
