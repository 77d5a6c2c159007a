import {StyleSheet} from 'react-native'

import {Text} from '../Text'
import {display, percentOfWidth, spacings} from '../theme/metrics'

/** The title of a stack's header. A long title takes two lines, and then shrinks to fit. */
export function HeaderTitle({children, isLarge}: {children?: string; isLarge?: boolean}) {
  if (!children) return null

  return (
    <Text
      center
      adjustsFontSizeToFit
      role="heading"
      numberOfLines={2}
      type={isLarge ? 'fs20fw700White' : 'fs18fw600White'}
      style={styles.title}
    >
      {children}
    </Text>
  )
}

const WIDTH_BESIDE_ARROW = display.screenWidth - 2 * spacings.space56

const styles = StyleSheet.create({
  title: {maxWidth: Math.min(percentOfWidth(80), WIDTH_BESIDE_ARROW)},
})
