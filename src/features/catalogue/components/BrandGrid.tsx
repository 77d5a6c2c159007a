/*
 * Lays out brands four to a row, with a shimmer while they load.
 */
import {Grid, type GridProps} from '@/shared/listing/Grid'

import type {BrandRecord} from '../api/types'
import {BrandTile} from './BrandTile'
import {BrandsShimmer} from './shimmers'

type Props = Omit<GridProps<BrandRecord>, 'renderItem' | 'columns'> &
  Partial<Pick<GridProps<BrandRecord>, 'renderItem'>>

export function BrandGrid(props: Props) {
  // `props` comes last, so a caller's `renderItem`, `loading` or `testID` replaces the default
  // given here.
  return (
    <Grid
      testID="brandGridTI"
      columns={4}
      renderItem={renderTile}
      loading={<BrandsShimmer />}
      {...props}
    />
  )
}

const renderTile = (brand: BrandRecord) => <BrandTile brand={brand} />
