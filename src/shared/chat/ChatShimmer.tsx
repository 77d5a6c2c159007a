/*
 * Draws placeholder bars in the shape of a chat: two on the left, then two on the right where own
 * messages go, all resting on the bottom edge.
 */
import {StyleSheet} from 'react-native'

import {Shimmer} from '@/ui/feedback/Shimmer'
import {display, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

/**
 * Read once at load, so a later resize changes nothing. A half width of 200 gives a block of 200
 * by 100, then bars 140, 180 and 140 wide.
 */
const HALF = display.halfScreenWidth
const BAR_HEIGHT = spacings.space35

export function ChatShimmer() {
  return (
    <View flex testID="chatShimmerTI" style={styles.room}>
      <Shimmer width={HALF} height={HALF / 2} />
      <Shimmer width={HALF * 0.7} height={BAR_HEIGHT} />
      <Shimmer width={HALF * 0.9} height={BAR_HEIGHT} style={styles.own} />
      <Shimmer width={HALF * 0.7} height={BAR_HEIGHT} style={styles.own} />
    </View>
  )
}

const styles = StyleSheet.create({
  room: {
    justifyContent: 'flex-end',
    gap: spacings.space8,
    padding: spacings.space16,
    overflow: 'hidden',
  },
  own: {alignSelf: 'flex-end'},
})
