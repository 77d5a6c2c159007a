/*
 * Draws a sideways row of product cards whose look hangs on one prop: placeholders while it is
 * undefined, a line of text when it is an empty array, cards otherwise. The empty case has to
 * return first, because an empty array is not nullish and would leave the row blank.
 */
import {StyleSheet} from 'react-native'

import {ProductCard} from '@/shared/product/cards'
import {RAIL_CARD_WIDTH} from '@/shared/product/looks'
import type {ProductListItem} from '@/shared/product/ProductListItem'
import {SidewaysRow} from '@/ui/carousel/SidewaysRow'
import {Shimmer} from '@/ui/feedback/Shimmer'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'

const PLACES = [0, 1, 2]

type Props = {
  /** Undefined while the products load. */
  dataProduct: ProductListItem[] | undefined
}

export function RelevantProductList({dataProduct}: Props) {
  if (dataProduct?.length === 0) {
    return (
      <Text center type="fs14fw500DarkGrey" paddingVertical={spacings.space24}>
        Tidak ada produk ditemukan
      </Text>
    )
  }

  // `?.` gives undefined for a missing list, and `??` then turns to the placeholders. The index in
  // the key keeps it unique if an id occurs twice.
  return (
    <SidewaysRow contentContainerStyle={styles.row}>
      {dataProduct?.map((item, index) => (
        <ProductCard key={`${item.id}-${index}`} item={item} width={RAIL_CARD_WIDTH} />
      )) ??
        PLACES.map(place => (
          <Shimmer key={place} width={RAIL_CARD_WIDTH} height={spacings.space234} />
        ))}
    </SidewaysRow>
  )
}

const styles = StyleSheet.create({row: {gap: spacings.space8, paddingHorizontal: spacings.space16}})
