/*
 * Shows the benefits of a label as a grid of cards, two to a row, each with a picture that rises
 * above its upper edge. The sizes derive from the screen width, so the picture and the room kept
 * for it grow together.
 */
import {StyleSheet} from 'react-native'

import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {display, radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {Benefit} from '../texts'
import {SectionTitle} from './panels'

/**
 * Computed once when the module loads. With a half screen of 200, a card is at least 170 high and
 * its picture measures 80.
 */
const CARD_SIDE = display.halfScreenWidth * 0.85
const PICTURE_SIDE = display.halfScreenWidth / 2.5

/**
 * The title is the React key, so two benefits of one label must not share a title.
 */
export function Benefits({benefits}: {benefits: Benefit[]}) {
  return (
    <View gap={spacings.space12}>
      <SectionTitle text="Manfaatnya Untuk Seller" />
      <View row wrap justifyContent="space-between" style={styles.grid}>
        {benefits.map(benefit => (
          <BenefitCard key={benefit.title} {...benefit} />
        ))}
      </View>
    </View>
  )
}

/**
 * The negative margin lifts the picture by half its height, 40 of 80 in the example above. The
 * card's own top margin is the same 40, so the raised half does not cover what stands above it.
 * Change both together.
 */
function BenefitCard({title, description, image}: Benefit) {
  return (
    <View style={styles.card}>
      <View marginTop={-PICTURE_SIDE / 2}>
        <Icon name={image} size={PICTURE_SIDE} />
      </View>
      <Text center type="fs16fw700White">
        {title}
      </Text>
      <Text center type="fs14fw500White">
        {description}
      </Text>
    </View>
  )
}

/**
 * Two cards of 48% leave 4% of the row, which `space-between` turns into the gap between them.
 * `minHeight` lets a card with a long description grow instead of cutting it off.
 */
const styles = StyleSheet.create({
  grid: {rowGap: spacings.space12},
  card: {
    alignItems: 'center',
    gap: spacings.space6,
    width: '48%',
    minHeight: CARD_SIDE,
    marginTop: PICTURE_SIDE / 2,
    paddingHorizontal: spacings.space10,
    paddingBottom: spacings.space12,
    borderRadius: radius.round16,
    backgroundColor: colors.backgroundBenefit,
  },
})
