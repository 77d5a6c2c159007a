// Not the `View` of `ui/`, whose test id would make Android create needless native views.
import {View} from 'react-native'

import {pushRoute} from '@/core/navigation/openRoute'
import {Pressable} from '@/ui/buttons/Pressable'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'

import {BadgeRow, CornerBadge} from './badges'
import {PriceLines, RatingLine, ServiceLine} from './lines'
import {LOOKS, type ProductTileVariant} from './looks'
import {askOnTouch} from './productDetail'
import {
  isInstantProduct,
  isKilatProduct,
  pageParamsOf,
  pictureOf,
  spokenLabel,
} from './productFacts'
import type {ProductListItem} from './ProductListItem'

/**
 * A `width` above 0 comes after `look.card` in the style list, so it overrides the width that the
 * `rail` look sets. Without one, the look or the parent decides.
 */
type Props = {item: ProductListItem; variant: ProductTileVariant; width?: number}

/**
 * Has the same height for every product, and no state, so that a list may reuse a tile for another
 * product.
 */
export function ProductTile({item, variant, width}: Props) {
  // `isDetailed` splits the looks in two. A detailed tile has a name of up to two lines, a badge
  // row and a service line; the others have a one-line name, a corner label and the store's name.
  const look = LOOKS[variant]
  const isInstant = isInstantProduct(item)
  const isKilat = isKilatProduct(item)

  // The touch and the tap must pass the same `pageParamsOf(item)`. An answer requested on touch is
  // found again only if both `productid` and `slug` are equal, so different params would cost a
  // second request.
  return (
    <Pressable
      testID="productCardTI"
      aria-label={spokenLabel(item)}
      onPressIn={() => askOnTouch(pageParamsOf(item))}
      onPress={() => pushRoute('ProductDetail', pageParamsOf(item))}
      style={width ? [look.card, {width}] : look.card}
    >
      <Image
        testID="productPictureTI"
        source={{uri: pictureOf(item)}}
        resizeMode="cover"
        style={look.picture}
      />
      {!look.isDetailed && <CornerBadge isInstant={isInstant} isKilat={isKilat} />}
      <View style={look.body}>
        <Text numberOfLines={look.isDetailed ? 2 : 1} {...look.name}>
          {item.variation_name}
        </Text>
        {look.isDetailed && <BadgeRow isInstant={isInstant} isKilat={isKilat} />}
        <Text numberOfLines={1} {...look.brand}>
          {item.brand_name}
        </Text>
        {!look.isDetailed && (
          <Text numberOfLines={1} {...look.store}>
            {item.store_name}
          </Text>
        )}
        <PriceLines item={item} look={look} />
        <RatingLine item={item} look={look} />
        {look.isDetailed && <ServiceLine item={item} look={look} />}
      </View>
    </Pressable>
  )
}
