import {Animated, StyleSheet} from 'react-native'

import {Header} from '@/shared/header/Header'
import {useInsets} from '@/ui/layout/useInsets'
import {colors} from '@/ui/theme/colors'
import {View} from '@/ui/View'

/**
 * `Marketplace` passes the same length to `useScrollOffset`, so the tracking and the fade work
 * from one number.
 */
export const HEADER_FADE_LENGTH = 150

/** The search box and the icons. Their coloured background fades as the page scrolls. */
export function MarketplaceHeader({scrollOffset}: {scrollOffset: Animated.Value}) {
  const {top} = useInsets()
  // The opacity falls in a straight line: 1 at the top, 0.5 at an offset of 75 and 0 at 150. It
  // applies to the background layer alone, so the header's content stays fully visible.
  const opacity = scrollOffset.interpolate({
    inputRange: [0, HEADER_FADE_LENGTH],
    outputRange: [1, 0],
  })

  return (
    <View style={{paddingTop: top}}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.strip, {opacity}]} />
      <Header disabled />
    </View>
  )
}

const styles = StyleSheet.create({strip: {backgroundColor: colors.marketplaceHeader}})
