/*
 * Draws the grey placeholders that stand in for banners, titles, brands and product cards while
 * they load. The grid placeholders share `Blocks`, which uses the real grid's gap and margin so
 * that content lands where its placeholder was. Larger placeholders, such as that of a whole
 * listing, are put together from the smaller ones.
 */
import {GRID_GAP, GRID_MARGIN} from '@/shared/listing/Grid'
import {Shimmer} from '@/ui/feedback/Shimmer'
import {FilterBarChip, ShimmerFilterChip} from '@/ui/filter/chips'
import {images} from '@/ui/theme/images'
import {percentOfHeight, radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

/**
 * The carousel's pictures use this height too, so the page doesn't jump when they replace
 * `ShimmerBrand`.
 */
export const BRAND_BANNER_HEIGHT = percentOfHeight(23)

/**
 * Gives the indexes from 0, so `times(3)` is `[0, 1, 2]`. They can serve as keys because the
 * blocks never change order.
 */
const times = (count: number) => Array.from({length: count}, (_, index) => index)

type BlocksProps = {
  rows: number
  columns: number
  height: number
  /**
   * Without a width, a block fills its column. With one, it is centred in the column.
   */
  width?: number
  borderRadius?: number
}

/** Placeholder blocks in the places of a grid's cells. */
function Blocks({rows, columns, width, ...block}: BlocksProps) {
  return (
    <View gap={GRID_GAP} paddingHorizontal={GRID_MARGIN} paddingVertical={GRID_GAP / 2}>
      {times(rows).map(row => (
        <View key={row} row gap={GRID_GAP}>
          {times(columns).map(column => (
            <View key={column} flex alignItems="center">
              <Shimmer width={width ?? '100%'} {...block} />
            </View>
          ))}
        </View>
      ))}
    </View>
  )
}

/** About one screen of placeholder cards. */
export function CardsShimmer({columns}: {columns: number}) {
  // Narrow cards are lower, so they need one more row to fill the screen: three columns give 9
  // blocks, two columns give 4 taller ones.
  return columns > 2 ? (
    <Blocks rows={3} columns={columns} height={spacings.space209} />
  ) : (
    <Blocks rows={2} columns={columns} height={spacings.space270} />
  )
}

export const ShimmerBrandGrid = () => <CardsShimmer columns={2} />

export function BrandsShimmer() {
  // Width and height are equal, which makes 16 square blocks in the four columns that `BrandGrid`
  // also uses.
  const side = spacings.space70
  return <Blocks rows={4} columns={4} width={side} height={side} borderRadius={radius.round12} />
}

export function TitleShimmer() {
  return (
    <View paddingHorizontal={GRID_MARGIN} paddingVertical={spacings.space12}>
      <Shimmer width={spacings.space100} height={spacings.space20} />
    </View>
  )
}

/** The placeholder of a page of products in the older design. */
export function ListingShimmer() {
  // The top block has no rounded corners because it runs from edge to edge, outside the grid's
  // margin.
  return (
    <View testID="listingShimmerTI">
      <Shimmer height={spacings.space175} borderRadius={0} />
      <TitleShimmer />
      <CardsShimmer columns={3} />
    </View>
  )
}

export function ShimmerBrand() {
  return (
    <View paddingVertical={spacings.space12}>
      <Shimmer height={BRAND_BANNER_HEIGHT} borderRadius={0} />
    </View>
  )
}

/** The placeholder of the filter bar on a category's tab. */
export function ShimmerFilterRow({unselectedColor}: {unselectedColor?: string}) {
  // The "Filter" chip looks real but does nothing when pressed, and `aria-hidden` keeps the row
  // from screen readers until the working bar takes its place.
  return (
    <View
      size="normal"
      row
      aria-hidden
      alignItems="center"
      gap={spacings.space10}
      paddingHorizontal={GRID_MARGIN}
    >
      <FilterBarChip
        role="button"
        text="Filter"
        iconLeft={images.iconFilterCup}
        unselectedColor={unselectedColor}
        onPress={() => {}}
      />
      <ShimmerFilterChip />
    </View>
  )
}
