/*
 * Builds the app's root in two stages. Root runs the hooks that are needed from the start, and
 * shows a loading view until useIsReadyToOpen says yes. Only then does OpenApp mount, so its hooks
 * and effects, such as push messages and the remaining requests, can't run before the first screen
 * may open.
 */
import {useEffect} from 'react'
import {ActivityIndicator} from 'react-native'

import {useCellValue} from '@/core/state/useCell'
import {afterNextPaint} from '@/core/timing'
import {sHasUnsentWords} from '@/features/chat/conversationState'
import {AppNavigation} from '@/navigation/AppNavigation'
import {RootBoundary} from '@/navigation/failure/RootBoundary'
import {useReceiveLinks} from '@/navigation/links/linkDoor'
import {appUpdates} from '@/platform/appUpdates/appUpdates'
import {useUnloadWarning} from '@/platform/unloadWarning/useUnloadWarning'
import {SnackbarHost} from '@/ui/feedback/SnackbarHost'
import {colors} from '@/ui/theme/colors'
import {View} from '@/ui/View'

import {NetworkErrorScreen} from './NetworkErrorScreen'
import {usePushMessages} from './push/usePushMessages'
import {requestTheRest} from './startRequests'
import {useIsReadyToOpen} from './useIsReadyToOpen'
import {useMountApp} from './useMountApp'
import {withAppProvider} from './withAppProvider'

function Root() {
  // The arrow hands React the result of keepUpToDate, so a function returned there would run as
  // the clean-up.
  useEffect(() => appUpdates.keepUpToDate(), [])
  useMountApp()
  useReceiveLinks()

  return useIsReadyToOpen() ? <OpenApp /> : <LoadingView />
}

function OpenApp() {
  usePushMessages()
  useUnloadWarning(useCellValue(sHasUnsentWords))
  // Runs once, when OpenApp mounts, and lets the first screen be painted before these requests
  // compete with it.
  useEffect(() => afterNextPaint(requestTheRest), [])

  return (
    <>
      <AppNavigation />
      <NetworkErrorScreen />
      <SnackbarHost />
    </>
  )
}

/** Shown until the first screen can open. */
function LoadingView() {
  return (
    <View
      size="normal"
      flex
      // In a browser, the style for this id in `public/index.html` adds the logo.
      id="loading"
      justifyContent="center"
      backgroundColor={colors.backgroundImage}
    >
      <ActivityIndicator aria-label="Memuat" size="large" color={colors.red} />
    </View>
  )
}

/**
 * Root is a child of the boundary because React's error boundaries catch only what is thrown below
 * them, including errors from Root's own hooks.
 */
export const App = withAppProvider(() => (
  <RootBoundary>
    <Root />
  </RootBoundary>
))
