import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack'

import {useTranslator} from '@/core/i18n/translator'
import type {RouteName, RouteParams} from '@/core/navigation/routes'
import {headerNavigatorStyle} from '@/ui/navigation/headerNavigatorStyle'

import {ScreenBoundary} from '../failure/ScreenBoundary'
import {FocusScope} from '../focus/FocusScope'
import {namesOf, RouteLookContext, titleOf, type RouteEntry, type RouteTable} from './routeTable'

const Stack = createNativeStackNavigator<RouteParams>()

type Props = {
  routes: RouteTable
  /** Where it opens, when not on the table's first route. */
  initialRouteName?: RouteName
  /** What all its routes have in place of the standard look. */
  screenOptions?: NativeStackNavigationOptions
  initialParams?: {[Name in RouteName]?: RouteParams[Name]}
}

/** The stack navigator of a route table. */
export function TableStack({routes, initialRouteName, screenOptions, initialParams}: Props) {
  const translate = useTranslator()

  return (
    <Stack.Navigator
      initialRouteName={initialRouteName}
      screenOptions={{...headerNavigatorStyle(), ...screenOptions}}
    >
      {namesOf(routes).map(name => {
        // The table's type has tied each screen to its name; a loop cannot keep them apart.
        const entry = routes[name] as RouteEntry<RouteName>
        return (
          <Stack.Screen
            key={name}
            name={name}
            component={entry.screen}
            initialParams={initialParams?.[name]}
            layout={({route, children}) => (
              <RouteLookContext value={entry}>
                <FocusScope>
                  <ScreenBoundary route={route}>{children}</ScreenBoundary>
                </FocusScope>
              </RouteLookContext>
            )}
            options={({route}) => ({
              title: titleOf(entry, translate),
              headerShown: entry.header !== 'none',
              // A phone mounts a hidden header's arrow too, which would take the back key from the screen.
              ...(entry.header === 'none' && {headerLeft: undefined}),
              ...(entry.transition && {animation: entry.transition}),
              ...entry.options?.(route),
            })}
          />
        )
      })}
    </Stack.Navigator>
  )
}
