import {StyleSheet} from 'react-native'

import {aSnackbar} from '@/core/snackbar'
import {useCellValue} from '@/core/state/useCell'

import {useInsets} from '../layout/useInsets'
import {useIsUppermost, useRegisterLayer} from '../modal/layers'
import {Rise} from '../modal/Rise'
import {Text} from '../Text'
import {colors} from '../theme/colors'
import {radius, spacings} from '../theme/metrics'
import {View} from '../View'

/**
 * Draws the snackbar message. Sheets and dialogs cover the app's root, so each has a host of its
 * own.
 */
export function SnackbarHost({isInOverlay = false}: {isInOverlay?: boolean}) {
  const message = useCellValue(aSnackbar)
  const isUppermost = useIsUppermost()
  const insets = useInsets()
  useRegisterLayer()

  if (!message?.text || !isUppermost) return null

  // At the bottom of a sheet, the message could hide the field that it is about.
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
          // The message may be a server's answer, which can be as long as a web page.
          numberOfLines={MOST_LINES}
        >
          {message.text}
        </Text>
      </Rise>
    </View>
  )
}

const MOST_LINES = 8

/** Keeps the message above the tab bar and a screen's main button. */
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
