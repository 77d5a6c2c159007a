/*
 * Draws a row of the brand list and the placeholder rows for it. Both share the row styles and the
 * logo's size, so the layout hardly moves when brands replace the shimmer. A press hands the whole
 * brand to `chooseBrand`.
 */
import {StyleSheet} from 'react-native'

import {Pressable} from '@/ui/buttons/Pressable'
import {Shimmer} from '@/ui/feedback/Shimmer'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {BrandRecord} from '../../api/types'
import {BrandLogo} from '../../components/BrandLogo'
import {chooseBrand} from '../state'

const LOGO_SIDE = spacings.space45
const SHIMMER_ROWS = 6

/**
 * `index` only decides on the line, which is the top border of each row except the first. The name
 * falls back to `name` when `brand_name` is empty, not just when it is absent.
 */
export function QuellipBrandItem({item, index}: {item: BrandRecord; index: number}) {
  return (
    <Pressable onPress={() => chooseBrand(item)} style={[styles.row, index > 0 && styles.line]}>
      <BrandLogo brand={item} size={LOGO_SIDE} />
      <Text wrap numberOfLines={2} type="fs14fw700White">
        {item.brand_name || item.name}
      </Text>
    </Pressable>
  )
}

export function QuellipBrandsShimmer() {
  return Array.from({length: SHIMMER_ROWS}, (_, index) => (
    <View key={index} style={[styles.row, index > 0 && styles.line]}>
      <Shimmer width={LOGO_SIDE} height={LOGO_SIDE} borderRadius={radius.round16} />
      <Shimmer width="45%" height={spacings.space14} />
    </View>
  ))
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space12,
    marginHorizontal: spacings.space16,
    paddingVertical: spacings.space10,
  },
  line: {borderTopWidth: 1, borderTopColor: colors.backgroundImage},
})
