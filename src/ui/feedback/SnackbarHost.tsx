import {StyleSheet} from 'react-native'

import {aSnackbar} from '@/core/snackbar'
import {useCellValue} from '@/core/state/useCell'

import {useInsets} from '../layout/useInsets'
import {useIsUppermost, useOpenLayer} from '../modal/layers'
import {Rise} from '../modal/Rise'
import {Text} from '../Text'
import {colors} from '../theme/colors'
import {radius, spacings} from '../theme/metrics'
import {View} from '../View'

/**
 * Draws the current snackbar message. The app's root has one host. Nothing can be drawn over a
 * modal from outside, so every overlay has its own, and only the uppermost host draws.
 */
export function SnackbarHost({isInOverlay = false}: {isInOverlay?: boolean}) {
  const message = useCellValue(aSnackbar)
  const isUppermost = useIsUppermost()
  const insets = useInsets()
  useOpenLayer()

  if (!message?.text || !isUppermost) return null

  // A sheet lies at the bottom, and the message is often about the very fields that it would hide.
  const edge = isInOverlay
    ? {top: insets.top + spacings.space16}
    : {bottom: insets.bottom + CLEAR_OF_BOTTOM_BARS}

  return (
    <View style={[styles.place, edge]}>
      <Rise key={message.id} distance={spacings.space16} style={styles.bar}>
        <Text
          testID="snackbarTI"
          role="alert"
          aria-live="polite"
          type="fs16fw600White"
          // A server may answer with a whole page.
          numberOfLines={MOST_LINES}
        >
          {message.text}
        </Text>
      </Rise>
    </View>
  )
}

const MOST_LINES = 8

/** Above the tab bar and the main button of a screen. */
const CLEAR_OF_BOTTOM_BARS = spacings.space80

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    left: spacings.space16,
    right: spacings.space16,
    zIndex: 1000,
    pointerEvents: 'none',
  },
  bar: {
    paddingHorizontal: spacings.space16,
    paddingVertical: spacings.space12,
    borderRadius: radius.round10,
    backgroundColor: colors.textField,
    boxShadow: '0 4px 16px rgba(0,0,0,0.4)',
  },
})
