/*
 * Fills a three-column list with 1000 product cards by repeating the sample rows that the server
 * returned, and shows a spinner while there are none.
 */
import {FlashList} from '@shopify/flash-list'
import {StyleSheet} from 'react-native'

import {ProductCard} from '@/shared/product/cards'
import type {ProductListItem} from '@/shared/product/ProductListItem'
import {Spinner} from '@/ui/feedback/Spinner'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {useSampleProducts} from '../useSampleProducts'

const CARD_COUNT = 1000

/** The list that `npm run bench` scrolls. */
export function ProductGrid() {
  const {rows} = useSampleProducts(CARD_COUNT)
  // With 30 rows, index 31 takes row 1 again. With no rows, `index % 0` is NaN, so each lookup
  // gives undefined, its `[]` flattens to nothing and the list stays empty.
  const products = Array.from({length: CARD_COUNT}).flatMap(
    (_, index) => rows[index % rows.length] ?? [],
  )

  return (
    <FlashList
      data={products}
      numColumns={3}
      renderItem={renderCard}
      ListEmptyComponent={Spinner}
      contentContainerStyle={styles.grid}
    />
  )
}

const renderCard = ({item}: {item: ProductListItem}) => (
  <View size="small">
    <ProductCard item={item} />
  </View>
)

const styles = StyleSheet.create({grid: {padding: spacings.space12}})
