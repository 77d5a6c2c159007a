/*
 * Lists the route names of both root stacks and of each main tab, taken from the tables that the
 * navigators draw, so a route added there appears here too.
 */
import type {RouteMap} from '@/core/navigation/routeMap'

import {memberRoutes} from './stacks/AfterAuthNavigator'
import {guestRoutes} from './stacks/BeforeAuthNavigator'
import {namesOf} from './table/routeTable'
import {mainTabs} from './tabs/tabTable'

/**
 * `memberRoutes` leaves out the sign-in screens, although the members' stack can draw them as
 * well.
 */
export const routeMap: RouteMap = {
  BeforeAuthStack: namesOf(guestRoutes),
  AfterAuthStack: namesOf(memberRoutes),
  tabs: mainTabs.map(({name, routes, isForMembers, routeAboveTabs}) => ({
    name,
    routes: namesOf(routes),
    isForMembers,
    routeAboveTabs,
  })),
}
