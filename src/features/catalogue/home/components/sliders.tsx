/*
 * Draws the home's categories and its brands as rows that scroll sideways. Each slider hands its
 * list and the width of one entry to `useVisibleFirst`, and draws what comes back inside a
 * `SidewaysRow`. A press on a category opens its detail screen with the id and the name, while a
 * brand is left entirely to `BrandTile`.
 */
import {StyleSheet} from 'react-native'

import {openRoute} from '@/core/navigation/openRoute'
import {Pressable} from '@/ui/buttons/Pressable'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {percentOfWidth, radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {BrandRecord, SectionCategory} from '../../api/types'
import {BrandTile} from '../../components/BrandTile'
import {SidewaysRow, useVisibleFirst} from '@/ui/carousel/SidewaysRow'

/**
 * Feeds both the cell's style and `useVisibleFirst`, so that the hook is told the same width that
 * is drawn.
 */
const CATEGORY_WIDTH = percentOfWidth(17.5)

export function CategorySlider({categories}: {categories: SectionCategory[]}) {
  const drawn = useVisibleFirst(categories, CATEGORY_WIDTH)

  // The index in the key keeps keys distinct when the server lists a category twice: id 1 at
  // places 0 and 3 gives `1-0` and `1-3`.
  return (
    <SidewaysRow contentContainerStyle={styles.categories}>
      {drawn.map((category, index) => (
        <CategoryCell key={`${category.category_id}-${index}`} category={category} />
      ))}
    </SidewaysRow>
  )
}

function CategoryCell({category}: {category: SectionCategory}) {
  // The icon may be missing. Its style has a fixed width and height, so the plate keeps its size
  // and the name stays level with its neighbours.
  const {category_id: categoryId, category_name: categoryName, category_icon: icon} = category

  return (
    <Pressable
      testID="homeCategoryTI"
      onPress={() => openRoute('CategoryDetail', {categoryId, categoryName})}
      style={styles.category}
    >
      <View style={styles.plate}>
        <Image source={{uri: icon ?? ''}} style={styles.icon} />
      </View>
      <Text center numberOfLines={2} type="fs12fw700DarkGrey">
        {categoryName}
      </Text>
    </Pressable>
  )
}

export function BrandSlider({brands}: {brands: BrandRecord[]}) {
  const drawn = useVisibleFirst(brands, spacings.space80)

  return (
    <SidewaysRow contentContainerStyle={styles.brands}>
      {drawn.map((brand, index) => (
        // Without this view, a tile with a one-line name would sit lower than one with two lines.
        <View key={`${brand.id}-${index}`}>
          <BrandTile brand={brand} />
        </View>
      ))}
    </SidewaysRow>
  )
}

const styles = StyleSheet.create({
  categories: {paddingHorizontal: spacings.space4, paddingBottom: spacings.space12},
  category: {
    width: CATEGORY_WIDTH,
    alignItems: 'center',
    gap: spacings.space6,
    paddingHorizontal: spacings.space2,
  },
  plate: {
    padding: spacings.space10,
    borderRadius: radius.round13,
    backgroundColor: colors.backgroundImage,
  },
  icon: {width: spacings.space25, height: spacings.space25},
  brands: {
    gap: spacings.space4,
    paddingHorizontal: spacings.space8,
    paddingBottom: spacings.space12,
  },
})
