import {createBottomTabNavigator} from '@react-navigation/bottom-tabs'
import type {ComponentType} from 'react'
import {Platform, StyleSheet} from 'react-native'

import {HOME_TAB} from '@/core/navigation/routeMap'
import type {MainTabName, RouteParams, ScreenProps} from '@/core/navigation/routes'
import {colors} from '@/ui/theme/colors'

import {ScreenBoundary} from '../failure/ScreenBoundary'
import {FocusScope} from '../focus/FocusScope'
import {useOpenLinks} from '../links/linkDoor'
import {signInRoutes} from '../stacks/sharedRoutes'
import {MembersOnly} from '../table/MembersOnly'
import {RouteLookContext} from '../table/routeTable'
import {MainTabBar} from './MainTabBar'
import {mainTabs} from './tabTable'
import {usePrevRoute} from './usePrevRoute'

const Tab = createBottomTabNavigator<Pick<RouteParams, MainTabName>>()

/** The cast is safe, since a tab passes the same parameters as the route `Signin`. */
const Signin = signInRoutes.Signin.screen as unknown as ComponentType<{route: object}>

const styles = StyleSheet.create({
  scene: {
    backgroundColor: colors.background,
    // Without this, selecting a tab would change its pointer events, and a browser would repaint
    // the whole tab.
    ...(Platform.OS === 'web' && {pointerEvents: 'auto'}),
  },
})

const SCREEN_OPTIONS = {headerShown: false, sceneStyle: styles.scene}

/**
 * A browser's Back goes through the visited tabs. A phone's back key leaves the app from any tab.
 */
const BACK_BEHAVIOR = Platform.OS === 'web' ? 'fullHistory' : 'none'

/** The five main tabs. Each is built when it is first opened, and then keeps its state. */
export function MainTabNavigator({route}: ScreenProps<'MainTabStack'>) {
  const prevRoute = route.params?.prevRoute
  usePrevRoute(prevRoute)
  useOpenLinks()

  return (
    <RouteLookContext value={signInRoutes.Signin}>
      <Tab.Navigator
        initialRouteName={prevRoute?.stack ?? HOME_TAB}
        backBehavior={BACK_BEHAVIOR}
        screenOptions={SCREEN_OPTIONS}
        screenLayout={({route, children}) => (
          <FocusScope isTab title={mainTabs.find(({name}) => name === route.name)?.label}>
            <ScreenBoundary route={route}>{children}</ScreenBoundary>
          </FocusScope>
        )}
        tabBar={props => <MainTabBar {...props} />}
      >
        {mainTabs.map(({name, component, isForMembers}) => (
          <Tab.Screen
            key={name}
            name={name}
            component={component}
            {...(isForMembers && {
              layout: ({route, children}) => (
                <MembersOnly standIn={<Signin route={route} />}>{children}</MembersOnly>
              ),
              initialParams: {prevRoute: {stack: name}, cantGoBack: true},
            })}
          />
        ))}
      </Tab.Navigator>
    </RouteLookContext>
  )
}
