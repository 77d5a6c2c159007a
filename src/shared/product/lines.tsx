/*
 * Draws the rows of a product tile that hold the prices, the rating with the number sold, and the
 * processing time. The wording of prices and discounts comes from `productFacts`, while sizes and
 * fonts come from the `Look` that the tile passes on. The price and rating rows take their heights
 * from the look, not from the product, which keeps the tiles of one look equally high.
 */
import {StyleSheet, View} from 'react-native'

import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'

import type {Look} from './looks'
import {discountLabel, isFlaggedNew, isUnsold, priceLabel, ratingOf} from './productFacts'
import type {ProductListItem} from './ProductListItem'

type Props = {item: ProductListItem; look: Look}

/** The price, and the price before the discount. */
export function PriceLines({item, look}: Props) {
  // Decides on the old price and the tag together: "12.5" percent shows both, and "0" shows
  // neither.
  const discount = discountLabel(item)
  // Makes a card without a discount as high as the others. A detailed card has an empty row above
  // the price instead.
  const emptyLine = !discount && !look.isDetailed && {marginBottom: look.oldPrice.style.height}

  // The height is that of both price lines in each case: the old price's height is either a row
  // above the price or a margin below it.
  return (
    <View>
      {(discount || look.isDetailed) && (
        <View style={[styles.row, {height: look.oldPrice.style.height}]}>
          {discount && (
            <>
              <Text
                lineThrough
                numberOfLines={1}
                type={look.oldPrice.type}
                style={[look.oldPrice.style, styles.shrinks]}
              >
                {priceLabel(item.master_price_text)}
              </Text>
              <Tag text={discount} look={look} style={styles.discount} />
            </>
          )}
        </View>
      )}
      <Text numberOfLines={1} type={look.price.type} style={[look.price.style, emptyLine]}>
        {priceLabel(item.variation_price_text)}
      </Text>
    </View>
  )
}

export function RatingLine({item, look}: Props) {
  // From 1 up the star is full. A product with an empty rating gets an empty star and "0.0".
  const rating = ratingOf(item)
  const {type, style} = look.facts

  // Only a tile that isn't detailed replaces the number sold with "Produk Baru". A missing or
  // empty number reads "Terjual 0".
  return (
    <View style={[styles.row, {height: style.height}]}>
      <Image
        source={rating >= 1 ? images.iconFullStar : images.iconEmptyStar}
        style={look.isDetailed ? styles.icon : styles.smallIcon}
      />
      <Text {...look.facts}>{rating.toFixed(1)}</Text>
      <Text aria-hidden {...look.facts}>
        |
      </Text>
      {!look.isDetailed && isFlaggedNew(item) ? (
        <Tag text="Produk Baru" look={look} style={styles.new} />
      ) : (
        <Text numberOfLines={1} type={type} style={[style, styles.shrinks]}>
          {`Terjual ${item.terjual_text || 0}`}
        </Text>
      )}
    </View>
  )
}

/**
 * "Baru" depends on the number sold, not on `new_flag`: a flagged product with "1,2rb" sold
 * doesn't get it.
 */
export function ServiceLine({item, look}: Props) {
  return (
    <View style={styles.row}>
      <Image source={images.iconTimeProduct} style={styles.icon} />
      <Text wrap numberOfLines={1} type="fs14fw600White" style={look.tag.style}>
        {`± ${item.service_time || '0 menit'}`}
      </Text>
      {isUnsold(item) && <Tag text="Baru" look={look} style={styles.new} />}
    </View>
  )
}

/**
 * The caller's `style` comes last and gives the background colour.
 */
function Tag({text, look, style}: {text: string; look: Look; style: {backgroundColor: string}}) {
  return (
    <Text type={look.tag.type} style={[look.tag.style, styles.tag, style]}>
      {text}
    </Text>
  )
}

/**
 * `shrinks` lets a long old price give way, so that the discount beside it stays visible.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: spacings.space3},
  shrinks: {flexShrink: 1},
  icon: {width: spacings.space12, height: spacings.space12},
  smallIcon: {width: spacings.space10, height: spacings.space10},
  tag: {paddingHorizontal: spacings.space3, borderRadius: radius.round4},
  discount: {backgroundColor: colors.red},
  new: {backgroundColor: colors.primaryPurple},
})
