import {StyleSheet} from 'react-native'

import {FramedPicture} from '@/ui/FramedPicture'
import {Pressable} from '@/ui/Pressable'
import {Shimmer} from '@/ui/Shimmer'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {BrandRecord} from '../../api/types'
import {chooseBrand} from '../state'

const FRAME = {width: spacings.space45, height: spacings.space45}
const LOGO = {width: spacings.space40, height: spacings.space40}
const SHIMMER_ROWS = 6

export function QuellipBrandItem({item, index}: {item: BrandRecord; index: number}) {
  return (
    <Pressable onPress={() => chooseBrand(item)} style={[styles.row, index > 0 && styles.line]}>
      <FramedPicture
        source={{uri: item.brand_url || item.icon}}
        frame={images.polygonPurpleFrame}
        frameSize={FRAME}
        shape={images.illustrationStoreFrame}
        shapeSize={LOGO}
      />
      <Text wrap numberOfLines={2} type="fs14fw700White">
        {item.brand_name || item.name}
      </Text>
    </Pressable>
  )
}

export function QuellipBrandsShimmer() {
  return Array.from({length: SHIMMER_ROWS}, (_, index) => (
    <View key={index} size="plain" style={[styles.row, index > 0 && styles.line]}>
      <Shimmer {...FRAME} borderRadius={radius.round16} />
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
