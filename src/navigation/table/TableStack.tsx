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
  /** The route that is shown first, if it isn't the table's first one. */
  initialRouteName?: RouteName
  /** Options for all routes, which override the standard look. */
  screenOptions?: NativeStackNavigationOptions
  initialParams?: {[Name in RouteName]?: RouteParams[Name]}
  /** The routes that only members may see. A guest sees `SessionEnded` instead. */
  membersRoutes?: RouteTable
}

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
        // `RouteTable` has checked that each screen fits its name. In a loop, TypeScript can't know
        // that.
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
              // On a phone, a hidden header still mounts its arrow, which would take the back key
              // from the screen.
              ...(entry.header === 'none' && {headerLeft: undefined}),
              ...(entry.transition && {animation: entry.transition}),
              ...entry.options?.(route),
              // The buttons in the header belong to the screen, which is hidden from a guest.
              ...(isForMembers && !isMember && {headerShown: false}),
            })}
          />
        )
      })}
    </Stack.Navigator>
  )
}
