/*
 * Draws one row of a brand list, the logo beside the name, and opens the brand's page on a press.
 * `brandOption` supplies the id and name for both the label and the route, while the logo gets the
 * whole record.
 */
import {StyleSheet} from 'react-native'

import {openRoute} from '@/core/navigation/openRoute'
import type {RouteParams} from '@/core/navigation/routes'
import {GRID_MARGIN} from '@/shared/listing/Grid'
import {Pressable} from '@/ui/buttons/Pressable'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'

import type {BrandRecord} from '../api/types'
import {BrandLogo} from '../components/BrandLogo'
import {brandOption} from '../rules'

/**
 * `category` is spread into the route last, so a key in it named `brandId` or `brandName` would
 * replace the brand's own.
 */
type Props = {item: BrandRecord; category: RouteParams['CategoryDetail']}

export function CategoryBrandItem({item, category}: Props) {
  const {id, name} = brandOption(item)

  return (
    <Pressable
      testID="categoryBrandItemTI"
      onPress={() => openRoute('BrandDetail', {brandId: id, brandName: name, ...category})}
      style={styles.row}
    >
      <BrandLogo brand={item} />
      <Text wrap type="fs16fw700White" numberOfLines={2}>
        {name}
      </Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space12,
    paddingHorizontal: GRID_MARGIN,
    paddingVertical: spacings.space8,
  },
})
