import {useSwitch} from '@/core/remoteConfig/values'

import type {ProductListItem} from './ProductListItem'
import {ProductTile} from './ProductTile'

type Props = {
  item: ProductListItem
  /** Needed in a row that scrolls sideways. In a grid, the column sets the width. */
  width?: number
}
type RevampProps = Props & {
  /** For rows that scroll sideways: the revamped card gets a fixed, narrow width. */
  isDashboard?: boolean
}

/**
 * The card of the three-column grids. With `isRevamp`, it is a `RevampProductCard` while the remote
 * switch REVAMP_PRODUCT is on.
 */
export function ProductCard({isRevamp, ...props}: RevampProps & {isRevamp?: boolean}) {
  return isRevamp ? <SwitchedCard {...props} /> : <ProductCardCompact {...props} />
}

/** A component of its own, so that cards without `isRevamp` don't subscribe to the switch. */
function SwitchedCard(props: RevampProps) {
  const isOn = useSwitch('REVAMP_PRODUCT')
  return isOn ? <RevampProductCard {...props} /> : <ProductCardCompact {...props} />
}

/** The card with the processing time, for the home's two-column grid and its sideways rows. */
export function RevampProductCard({item, width, isDashboard}: RevampProps) {
  return <ProductTile item={item} width={width} variant={isDashboard ? 'rail' : 'revamp'} />
}

/** The card of the two-column listings, with a tall picture. */
export function BrandGridProductCard({item, width}: Props) {
  return <ProductTile item={item} width={width} variant="brandGrid" />
}

/** The card of the three-column listings. */
export function ProductCardCompact({item, width}: Props) {
  return <ProductTile item={item} width={width} variant="compact" />
}
