import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack'

import {useTranslator} from '@/core/i18n/translator'
import {sIsMember} from '@/core/member/cells'
import type {RouteName, RouteParams} from '@/core/navigation/routes'
import {useCellValue} from '@/core/state/useCell'
import {headerNavigatorStyle} from '@/ui/navigation/headerNavigatorStyle'

import {ScreenBoundary} from '../failure/ScreenBoundary'
import {FocusScope} from '../focus/FocusScope'
import {MembersOnly} from './MembersOnly'
import {namesOf, RouteLookContext, titleOf, type RouteEntry, type RouteTable} from './routeTable'
import {SessionEnded} from './SessionEnded'

const Stack = createNativeStackNavigator<RouteParams>()

type Props = {
  routes: RouteTable
  /** Where it opens, when not on the table's first route. */
  initialRouteName?: RouteName
  /** What all its routes have in place of the standard look. */
  screenOptions?: NativeStackNavigationOptions
  initialParams?: {[Name in RouteName]?: RouteParams[Name]}
  /** Those of its routes that a guest does not get to see. */
  membersRoutes?: RouteTable
}

/** The stack navigator of a route table. */
export function TableStack({
  routes,
  initialRouteName,
  screenOptions,
  initialParams,
  membersRoutes = {},
}: Props) {
  const translate = useTranslator()
  const isMember = useCellValue(sIsMember)

  return (
    <Stack.Navigator
      initialRouteName={initialRouteName}
      screenOptions={{...headerNavigatorStyle(), ...screenOptions}}
    >
      {namesOf(routes).map(name => {
        // The table's type has tied each screen to its name; a loop cannot keep them apart.
        const entry = routes[name] as RouteEntry<RouteName>
        const isForMembers = name in membersRoutes
        return (
          <Stack.Screen
            key={name}
            name={name}
            component={entry.screen}
            initialParams={initialParams?.[name]}
            layout={({route, options, children}) => (
              <RouteLookContext value={entry}>
                <FocusScope title={options.title}>
                  <ScreenBoundary route={route}>
                    {isForMembers ? (
                      <MembersOnly standIn={<SessionEnded />}>{children}</MembersOnly>
                    ) : (
                      children
                    )}
                  </ScreenBoundary>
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
              // The buttons in it are the resting screen's.
              ...(isForMembers && !isMember && {headerShown: false}),
            })}
          />
        )
      })}
    </Stack.Navigator>
  )
}
