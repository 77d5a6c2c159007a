import type {ComponentType} from 'react'
import {View} from 'react-native'
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context'

import {GestureRoot} from '@/platform/gestures/gestures'
import {KeyboardRoot} from '@/platform/keyboard/keyboard'
import {appColumn, display} from '@/ui/theme/metrics'

/**
 * A browser reports its insets late. Without these initial values, nothing would be rendered until
 * then.
 */
const UNMEASURED = {
  frame: {x: 0, y: 0, width: display.screenWidth, height: display.screenHeight},
  insets: {top: 0, right: 0, bottom: 0, left: 0},
}

/** The cells and the server cache are plain modules, so they need no provider here. */
export const withAppProvider = <Props extends object>(Root: ComponentType<Props>) =>
  function AppProvider(props: Props) {
    return (
      <GestureRoot>
        <SafeAreaProvider initialMetrics={initialWindowMetrics ?? UNMEASURED}>
          <KeyboardRoot>
            <View style={appColumn}>
              <Root {...props} />
            </View>
          </KeyboardRoot>
        </SafeAreaProvider>
      </GestureRoot>
    )
  }
