import {useSwitch} from '@/core/remoteConfig/values'

import type {ProductListItem} from './ProductListItem'
import {ProductTile} from './ProductTile'

type Props = {item: ProductListItem}
type RevampProps = Props & {
  /** The narrow card of the home's rails, which brings its own width. */
  isDashboard?: boolean
}

/** The card of the three-column grids. With `isRevamp` it follows the switch REVAMP_PRODUCT. */
export function ProductCard({isRevamp, ...props}: RevampProps & {isRevamp?: boolean}) {
  return isRevamp ? (
    <SwitchedCard {...props} />
  ) : (
    <ProductTile item={props.item} variant="compact" />
  )
}

/** Apart, so that the cards that ignore the switch don't each subscribe to it. */
function SwitchedCard(props: RevampProps) {
  const isOn = useSwitch('REVAMP_PRODUCT')
  return isOn ? <RevampProductCard {...props} /> : <ProductCardCompact item={props.item} />
}

/** The card of the home's two-column grids and rails, with the processing time. */
export function RevampProductCard({item, isDashboard}: RevampProps) {
  return <ProductTile item={item} variant={isDashboard ? 'rail' : 'revamp'} />
}

/** The card of the two-column listings, with a tall picture. */
export function BrandGridProductCard({item}: Props) {
  return <ProductTile item={item} variant="brandGrid" />
}

/** The card of the three-column listings. */
export function ProductCardCompact({item}: Props) {
  return <ProductTile item={item} variant="compact" />
}
