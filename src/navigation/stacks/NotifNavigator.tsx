import {useState} from 'react'

import {getValueRemoteConfig} from '@/core/remoteConfig/values'

import {lazyScreen} from '../table/lazyScreen'
import type {RouteTable} from '../table/routeTable'
import {TableStack} from '../table/TableStack'
import {ownStoreRoutes} from './sharedRoutes'

const loadNotifications = () => import('@/features/notifications/screens')

const NotificationScreen = lazyScreen(loadNotifications, 'NotificationScreen')

const centreRoutes = {
  // The header is the one of the route around it.
  NotifTopTab: {
    screen: lazyScreen(loadNotifications, 'NotifTopTab'),
    options: () => ({headerShown: false}),
  },
  ...ownStoreRoutes,
} satisfies RouteTable

const NotifNavigator = () => <TableStack routes={centreRoutes} />

/** It keeps the form in which it opened, so a switch that changes never takes a screen away. */
export function NotificationCentre() {
  const [isRevamped] = useState(() => getValueRemoteConfig('REVAMP_NOTIFICATION'))
  return isRevamped ? <NotifNavigator /> : <NotificationScreen />
}
