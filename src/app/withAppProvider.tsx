import type {ComponentType} from 'react'
import {View} from 'react-native'
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context'

import {GestureRoot} from '@/platform/gestures/gestures'
import {KeyboardRoot} from '@/platform/keyboard/keyboard'
import {appColumn} from '@/ui/theme/metrics'

/** What every screen lives inside. The cells and the server cache are modules and need no provider. */
export const withAppProvider = <Props extends object>(Root: ComponentType<Props>) =>
  function AppProvider(props: Props) {
    return (
      <GestureRoot>
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          <KeyboardRoot>
            <View style={appColumn}>
              <Root {...props} />
            </View>
          </KeyboardRoot>
        </SafeAreaProvider>
      </GestureRoot>
    )
  }
