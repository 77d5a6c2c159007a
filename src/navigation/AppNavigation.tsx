/*
 * Hosts the app's navigation container and records where the user is. When the container is ready,
 * and after each change of its state, the whole state is handed on for persistence and for a
 * reload in a browser. The name of the innermost route goes to two analytics services if it
 * differs from the last one.
 */
import {NavigationContainer, createNavigationContainerRef} from '@react-navigation/native'
import {useRef} from 'react'

import {AnalyticsMonitoring} from '@/core/analytics/AnalyticsMonitoring'
import {usePersistNav} from '@/core/hooks/usePersistNav'
import {registerNavigationRef} from '@/core/navigation/openRoute'
import type {RouteParams} from '@/core/navigation/routes'
import {afterNextPaint} from '@/core/timing'
import {analyticsService} from '@/platform/tracking/analyticsService'

import {linkingOptions, recordForReload} from './addressBar/linkingOptions'
import {RootNavigator} from './RootNavigator'
import {routeMap} from './routeMap'
import {theme} from './theme'

export const navigationRef = createNavigationContainerRef<RouteParams>()

/** Off, since `FocusScope` sets the title of a browser's page. */
const DOCUMENT_TITLE = {enabled: false}

export function AppNavigation() {
  const {setNavState} = usePersistNav()
  const lastLoggedRoute = useRef<string>(undefined)

  function recordState() {
    const state = navigationRef.getRootState()
    setNavState(state)
    if (state) recordForReload(state)
    const name = navigationRef.getCurrentRoute()?.name
    // A change that keeps the route's name, such as new parameters, isn't logged again: the names
    // Cart, Cart, Store, Cart give three views.
    if (name && name !== lastLoggedRoute.current) afterNextPaint(() => logScreenView(name))
    lastLoggedRoute.current = name
  }

  function start() {
    registerNavigationRef(navigationRef, routeMap)
    // The container doesn't call `onStateChange` for its initial state, so the first screen is
    // recorded here.
    recordState()
  }

  return (
    <NavigationContainer
      ref={navigationRef}
      linking={linkingOptions}
      theme={theme}
      documentTitle={DOCUMENT_TITLE}
      onReady={start}
      onStateChange={recordState}
    >
      <RootNavigator />
    </NavigationContainer>
  )
}

function logScreenView(name: string) {
  void AnalyticsMonitoring.logEventScreen(name)
  // A failed log is dropped, so it can't surface as an unhandled rejection.
  analyticsService.logScreenView(name).catch(() => {})
}
