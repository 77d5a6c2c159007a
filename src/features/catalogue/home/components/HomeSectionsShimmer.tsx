/*
 * Imitates the home while its sections load: two blocks with a row of icons, then two with a row
 * of cards, each under two bars that stand for a title and its action. The page cuts off what
 * doesn't fit the screen.
 */
import {StyleSheet} from 'react-native'

import {Shimmer} from '@/ui/feedback/Shimmer'
import {percentOfWidth, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

/**
 * Relative to the screen: five icons take 80% of the width and leave 20% for the gaps and the
 * padding.
 */
const ICON = {width: percentOfWidth(16), height: percentOfWidth(16)}
const CARD = {width: spacings.space100, height: spacings.space130}

export function HomeSectionsShimmer() {
  return (
    <View testID="homeShimmerTI" style={styles.page}>
      <Block count={5} size={ICON} />
      <Block count={5} size={ICON} />
      <Block count={4} size={CARD} />
      <Block count={4} size={CARD} />
    </View>
  )
}

function Block({count, size}: {count: number; size: {width: number; height: number}}) {
  return (
    <View gap={spacings.space12}>
      <View style={styles.row}>
        <Shimmer width={spacings.space100} height={spacings.space20} />
        <Shimmer width={spacings.space80} height={spacings.space20} />
      </View>
      <View style={styles.row}>
        {Array.from({length: count}, (_, index) => (
          <Shimmer key={index} {...size} />
        ))}
      </View>
    </View>
  )
}

/**
 * `space-between` pushes the two bars of a heading to opposite ends and spreads the boxes below
 * them over the full width.
 */
const styles = StyleSheet.create({
  page: {gap: spacings.space32, padding: spacings.space16, overflow: 'hidden'},
  row: {flexDirection: 'row', justifyContent: 'space-between', gap: spacings.space8},
})
