import {useSwitch} from '@/core/remoteConfig/values'

import type {ProductListItem} from './ProductListItem'
import {ProductTile} from './ProductTile'

type Props = {
  item: ProductListItem
  /** The card's width in a row that scrolls sideways. In a grid, the column sets it. */
  width?: number
}
type RevampProps = Props & {
  /** Gives a `RevampProductCard` the width for a row that scrolls sideways. */
  isDashboard?: boolean
}

/**
 * The product card of pages outside the catalogue. With `isRevamp`, the remote switch
 * REVAMP_PRODUCT chooses between two designs.
 */
export function ProductCard({isRevamp, ...props}: RevampProps & {isRevamp?: boolean}) {
  return isRevamp ? <SwitchedCard {...props} /> : <ProductCardCompact {...props} />
}

/** A component of its own, so that cards without `isRevamp` don't subscribe to the switch. */
function SwitchedCard(props: RevampProps) {
  const isOn = useSwitch('REVAMP_PRODUCT')
  return isOn ? <RevampProductCard {...props} /> : <ProductCardCompact {...props} />
}

/** The large card, with the processing time. */
export function RevampProductCard({item, width, isDashboard}: RevampProps) {
  return <ProductTile item={item} width={width} variant={isDashboard ? 'rail' : 'revamp'} />
}

/** The card with a tall picture, for the products of a brand. */
export function BrandGridProductCard({item, width}: Props) {
  return <ProductTile item={item} width={width} variant="brandGrid" />
}

export function ProductCardCompact({item, width}: Props) {
  return <ProductTile item={item} width={width} variant="compact" />
}
