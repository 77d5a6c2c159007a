/*
 * Starts the app and puts on the global object a handle for opening its routes from outside.
 * `visits` lists each route with the tab to open it from and the visitor to open it as, and `open`
 * then shows it with sample parameters.
 */
import '../../index'

import {openDestination, openRoute} from '@/core/navigation/openRoute'
import type {MainTabName, RouteName} from '@/core/navigation/routes'
import {navigationRef} from '@/navigation/AppNavigation'

import {namesInFront} from './namesInFront'
import {routeGroups} from './routeGroups'
import {prepareFor, sampleParams, visitorOf} from './sampleParams'

type NavigationState = ReturnType<typeof navigationRef.getRootState>

/**
 * The functions with which `scripts/android/phone/` opens the app's routes. Importing `index` has
 * started the app as in a release.
 */
const appHandle = {
  visits: routeGroups.flatMap(group =>
    group.names.map(name => ({name, tab: group.tab, visitor: visitorOf(name, group)})),
  ),
  namesInFront,
  getState: () => navigationRef.getRootState(),
  setState: (state: NavigationState) => navigationRef.resetRoot(state),
  openTab: (name: MainTabName) => openRoute(name),
  open(name: RouteName) {
    // Comes first, since some screens take their record from a cell.
    prepareFor(name)
    openDestination({name, params: sampleParams(name)})
  },
}
export type AppHandle = typeof appHandle

Object.assign(globalThis, {appHandle})
