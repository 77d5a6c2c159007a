/*
 * Draws the buttons under a product's page, and nothing at all when the product is the member's
 * own. A press on the chat button leaves a summary of the product in a shared cell and then hands
 * the seller's id to `chatWithStore`, which sends a guest to sign in first.
 */
import {StyleSheet} from 'react-native'

import {aProfileData} from '@/core/member/cells'
import {writeCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {aProductDetailChat} from '@/features/chat/attachments'
import {pictureOf} from '@/shared/product/productFacts'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {chatWithStore} from '../chatWithStore'
import {AddToCartButton} from './bar/AddToCartButton'
import {BuyNowButton} from './bar/BuyNowButton'
import {SquareButton} from './bar/SquareButton'
import type {ProductDetailRecord} from './productDetailApi'
import {isOwnProduct, productName} from './rules'

/** The buttons that open a chat with the seller, add the product to the cart and buy it at once. */
export function ProductBottomBar({product}: {product: ProductDetailRecord}) {
  const profile = useCellValue(aProfileData)
  if (isOwnProduct(product, profile)) return null

  // An empty text counts as 0 and so as sold out. A missing or unreadable stock gives NaN, and
  // `NaN <= 0` is false, so the cart button stays.
  const isSoldOut = Number(product.variation_stock_text) <= 0

  return (
    <View row style={styles.bar}>
      <SquareButton label="Chat penjual" icon="iconChatPrimary" onPress={() => openChat(product)} />
      {!isSoldOut && <AddToCartButton product={product} />}
      <BuyNowButton product={product} isSoldOut={isSoldOut} />
    </View>
  )
}

function openChat(product: ProductDetailRecord) {
  // Written before the route opens, so the product is in place when the chat is drawn. A
  // `master_percentage` that can't be parsed becomes 0, while '12.7' stays 12.7.
  writeCell(aProductDetailChat, {
    id: product.variation_id,
    ownerId: product.member_id,
    product_name: productName(product),
    product_price_text: product.variation_price_text,
    product_photo: pictureOf(product),
    master_percentage: Number.parseFloat(product.master_percentage) || 0,
    master_price_text: product.master_price_text,
  })

  chatWithStore(product.member_id)
}

const styles = StyleSheet.create({
  bar: {
    gap: spacings.space10,
    paddingVertical: spacings.space10,
    paddingHorizontal: spacings.space16,
    borderTopWidth: spacings.space1,
    borderColor: colors.backgroundImage,
  },
})
