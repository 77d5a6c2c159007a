/*
 * Shows products in a grid with one of three card designs. The design also sets the number of
 * columns, which the loading placeholder follows, so the shimmer matches the cards that replace
 * it.
 */
import {ActivityIndicator} from 'react-native'

import {Grid, type GridProps} from '@/shared/listing/Grid'
import {BrandGridProductCard, ProductCardCompact, RevampProductCard} from '@/shared/product/cards'
import type {ProductListItem} from '@/shared/product/ProductListItem'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {CardsShimmer} from './shimmers'

const LAYOUTS = {
  compact: {columns: 3, renderItem: (item: ProductListItem) => <ProductCardCompact item={item} />},
  revamp: {columns: 2, renderItem: (item: ProductListItem) => <RevampProductCard item={item} />},
  brandGrid: {
    columns: 2,
    renderItem: (item: ProductListItem) => <BrandGridProductCard item={item} />,
  },
}

/**
 * `card` decides `renderItem` and `columns`, and `loadingMore` is built from a text, so callers
 * can't pass these three themselves.
 */
type Props = Omit<GridProps<ProductListItem>, 'renderItem' | 'columns' | 'loadingMore'> & {
  /** "compact" gives three columns, the others two. */
  card?: keyof typeof LAYOUTS
  /**
   * Without a text, or with an empty one, no spinner shows below the list.
   */
  loadingMoreText?: string
}

export function ProductGrid({card = 'compact', loadingMoreText, ...props}: Props) {
  // In the grid below, the order of the spreads matters: a caller's props can replace `testID` and
  // `loading`, while `loadingMore` comes after them and is always the one built here.
  const layout = LAYOUTS[card]

  return (
    <Grid
      testID="productGridTI"
      loading={<CardsShimmer columns={layout.columns} />}
      {...layout}
      {...props}
      loadingMore={loadingMoreText ? <LoadingMore text={loadingMoreText} /> : undefined}
    />
  )
}

function LoadingMore({text}: {text: string}) {
  return (
    <View gap={spacings.space8} paddingVertical={spacings.space16}>
      <ActivityIndicator testID="spinnerTI" size="large" color={colors.primaryPurple} />
      <Text center type="fs14fw600DarkGrey">
        {text}
      </Text>
    </View>
  )
}
