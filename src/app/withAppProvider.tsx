import type {ComponentType} from 'react'
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context'

import {GestureRoot} from '@/platform/gestures/gestures'

/** What every screen lives inside. The cells and the server cache are modules and need no provider. */
export const withAppProvider = <Props extends object>(Root: ComponentType<Props>) =>
  function AppProvider(props: Props) {
    return (
      <GestureRoot>
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          <Root {...props} />
        </SafeAreaProvider>
      </GestureRoot>
    )
  }
