/*
 * Shows the member's notifications in one of two ways, chosen by the `REVAMP_NOTIFICATION` switch.
 * When it is on, a nested stack is drawn, in which the own store can open above the tabbed list;
 * otherwise a single screen is drawn without a stack.
 */
import {useFixedSwitch} from '@/core/remoteConfig/values'

import {lazyScreen} from '../table/lazyScreen'
import type {RouteTable} from '../table/routeTable'
import {TableStack} from '../table/TableStack'
import {ownStoreRoutes} from './sharedRoutes'

/**
 * Both designs are exports of this one module, so they share a loader.
 */
const loadNotifications = () => import('@/features/notifications/screens')

const NotificationScreen = lazyScreen(loadNotifications, 'NotificationScreen')

const centreRoutes = {
  // Without a header, since the route around this stack already has one.
  NotifTopTab: {
    screen: lazyScreen(loadNotifications, 'NotifTopTab'),
    options: () => ({headerShown: false}),
  },
  ...ownStoreRoutes,
} satisfies RouteTable

const NotifNavigator = () => <TableStack routes={centreRoutes} />

export const NotificationCentre = () =>
  useFixedSwitch('REVAMP_NOTIFICATION') ? <NotifNavigator /> : <NotificationScreen />
