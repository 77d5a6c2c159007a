import {useSwitch} from '@/core/remoteConfig/values'

import type {ProductListItem} from './ProductListItem'
import {ProductTile} from './ProductTile'

type Props = {
  item: ProductListItem
  /** For a rail, where no column gives it one. */
  width?: number
}
type RevampProps = Props & {
  /** The narrow card of the home's rails, which brings its own width. */
  isDashboard?: boolean
}

/** The card of the three-column grids. With `isRevamp` it follows the switch REVAMP_PRODUCT. */
export function ProductCard({isRevamp, ...props}: RevampProps & {isRevamp?: boolean}) {
  return isRevamp ? <SwitchedCard {...props} /> : <ProductCardCompact {...props} />
}

/** Apart, so that the cards that ignore the switch don't each subscribe to it. */
function SwitchedCard(props: RevampProps) {
  const isOn = useSwitch('REVAMP_PRODUCT')
  return isOn ? <RevampProductCard {...props} /> : <ProductCardCompact {...props} />
}

/** The card of the home's two-column grids and rails, with the processing time. */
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
