/*
 * Draws the head of the product page: name, prices, rating, number sold and the action icons. The
 * product supplies the texts, the member's profile decides whether the wishlist heart is shown,
 * and `useShareLink` runs the sharing and reports when it is busy.
 */
import {StyleSheet} from 'react-native'

import {aProfileData} from '@/core/member/cells'
import {useCellValue} from '@/core/state/useCell'
import {discountLabel, priceLabel, ratingOf} from '@/shared/product/productFacts'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {useShareLink} from '../../useShareLink'
import type {ProductDetailRecord} from '../productDetailApi'
import {isOwnProduct, productLink, productName} from '../rules'
import {ActionIcon} from './ActionIcon'
import {RedBadge} from './RedBadge'
import {WishlistHeart} from './WishlistHeart'

type Props = {product: ProductDetailRecord; slug?: string}

/** Name, price and rating, with the buttons for the wishlist and for sharing. */
export function ProductPriceActions({product, slug}: Props) {
  // Subscribed to and not read once, so the heart comes or goes when the profile changes while the
  // page is open.
  const profile = useCellValue(aProfileData)
  const {isSharing, shareLink} = useShareLink()
  const name = productName(product)
  // The old price and the badge depend on this one label, so they appear together or not at all.
  const discount = discountLabel(product)

  // The rating has one decimal here, so 5 reads "5.0" and 4.8 stays "4.8", unlike `wholeRating`,
  // which gives 4. Owners get no heart on their own product. Without a slug, the shared link
  // carries the variation id.
  return (
    <View style={styles.section}>
      <View gap={spacings.space2}>
        <Text role="heading" type="fs18fw700White">
          {name}
        </Text>
        {discount && (
          <View style={styles.line}>
            <Text lineThrough numberOfLines={1} type="fs14fw500DarkGrey" style={styles.shrinks}>
              {priceLabel(product.master_price_text)}
            </Text>
            <RedBadge text={discount} />
          </View>
        )}
        <Text numberOfLines={1} testID="productPriceTI" type="fs24fw700Primary">
          {priceLabel(product.variation_price_text)}
        </Text>
      </View>
      <View style={styles.line}>
        <Icon name="iconFullStar" size={spacings.space15} />
        <Text type="fs14fw700White">{ratingOf(product).toFixed(1)}</Text>
        <Text aria-hidden type="fs14fw500DarkGrey">
          |
        </Text>
        <Text wrap numberOfLines={1} type="fs14fw500DarkGrey">
          {`Terjual ${product.terjual_text}`}
        </Text>
        {!isOwnProduct(product, profile) && <WishlistHeart product={product} />}
        <ActionIcon
          icon="iconShareGrey"
          aria-label="Bagikan"
          isBusy={isSharing}
          onPress={() => void shareLink({title: name, link: productLink(product, slug)})}
        />
      </View>
    </View>
  )
}

/**
 * `shrinks` lets a long old price give way, so that the discount badge beside it keeps its room.
 */
const styles = StyleSheet.create({
  section: {
    paddingTop: spacings.space12,
    paddingLeft: spacings.space16,
    paddingRight: spacings.space8,
  },
  line: {flexDirection: 'row', alignItems: 'center', gap: spacings.space6},
  shrinks: {flexShrink: 1},
})
