import type {ProductListItem} from '@/core/catalogue/ProductListItem'
import {BrandGridProductCard, ProductCardCompact, RevampProductCard} from '@/ui/product/cards'
import {Text} from '@/ui/Text'

import {Grid, type GridProps} from './Grid'
import {CardsShimmer} from './shimmers'

const LAYOUTS = {
  compact: {columns: 3, renderItem: (item: ProductListItem) => <ProductCardCompact item={item} />},
  revamp: {columns: 2, renderItem: (item: ProductListItem) => <RevampProductCard item={item} />},
  brandGrid: {
    columns: 2,
    renderItem: (item: ProductListItem) => <BrandGridProductCard item={item} />,
  },
}

type Props = Omit<GridProps<ProductListItem>, 'renderItem' | 'columns' | 'footer'> & {
  /** "compact" stands in three columns, the other cards in two. */
  card?: keyof typeof LAYOUTS
  /** Stands under the spinner of a further page. */
  loadingMoreText?: string
}

/** Every grid of products: hand it `usePagedList(fetchListX(query))`. */
export function ProductGrid({card = 'compact', loadingMoreText, ...props}: Props) {
  const layout = LAYOUTS[card]

  return (
    <Grid
      testID="productGridTI"
      loading={<CardsShimmer columns={layout.columns} />}
      {...layout}
      {...props}
      footer={
        loadingMoreText && props.list.isFetchingNextPage ? (
          <Text center type="fs14fw600DarkGrey">
            {loadingMoreText}
          </Text>
        ) : null
      }
    />
  )
}
