/*
 * Draws one product of the wishlist, with its summary, a removal button and a cart button. The row
 * adds to the cart itself but passes the answer to `tellAddition`, and for a removal it only hands
 * its entry to `onRemove`, so messages and questions belong to the caller. In selection mode a
 * checkbox appears in front, backed by the shared cell of ticked ids. The variation's id
 * identifies the product in all of these steps.
 */
import {StyleSheet} from 'react-native'

import type {Answer} from '@/core/api/envelope'
import {pushRoute} from '@/core/navigation/openRoute'
import {useCellValue} from '@/core/state/useCell'
import {DoAddToCart} from '@/features/cart/state/addToCart'
import {ServiceBadge} from '@/shared/product/badges'
import {pageParamsOf} from '@/shared/product/productFacts'
import {Button} from '@/ui/buttons/Button'
import {Pressable} from '@/ui/buttons/Pressable'
import {PressArea} from '@/ui/buttons/PressArea'
import {Icon} from '@/ui/picture/Icon'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {percentOfWidth, radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {aCheckedWishlist, aIsWishlistSet, toggleWishlistChoice} from './screenState'
import {StrikePrice} from './StrikePrice'
import {holds, type WishlistRecord} from './wishlistApi'

type Props = {
  entry: WishlistRecord
  tellAddition: (answer: Answer) => void
  /**
   * A request, not the removal itself: nothing has been asked or deleted when this is called.
   */
  onRemove: (entry: WishlistRecord) => void
}

export function WishlistItem({entry, tellAddition, onRemove}: Props) {
  const {variation_id: id, store_id: storeId} = entry
  const addition = DoAddToCart(id)
  // The mode adds the checkbox and disables nothing: the summary, removal and cart buttons keep
  // working during a selection.
  const isSelecting = useCellValue(aIsWishlistSet)
  // Reads the leading number of a text: "12 pcs" gives 12 and is in stock. "0" is not, and neither
  // is an empty text, because NaN > 0 is false.
  const isInStock = parseInt(entry.stock_text, 10) > 0

  // The cart button sends a quantity of one, as the text '1'. While the addition runs, `loading`
  // marks the button, and the outcome reaches the shopper through `tellAddition`, so the promise
  // itself is dropped with `void`.
  return (
    <View row testID="wishlistItemTI" style={styles.row}>
      {isSelecting && <Checkbox entry={entry} />}
      <View flex style={styles.card}>
        <Summary entry={entry} />
        <View row alignItems="center" gap={spacings.space12}>
          <Pressable
            aria-label={`Hapus ${entry.variation_name}`}
            hitSlop={spacings.space6}
            onPress={() => onRemove(entry)}
            style={styles.remove}
          >
            <Icon name="iconTrashGrey" size={spacings.space18} />
          </Pressable>
          <Button
            flex
            preset="button35"
            text={isInStock ? 'Tambah ke Keranjang' : 'Stok tidak tersedia'}
            disabled={!isInStock}
            loading={addition.loading}
            onPress={() => void addition.execute({id, qty: '1', storeId}, tellAddition)}
            style={!isInStock && styles.soldOut}
          />
        </View>
      </View>
    </View>
  )
}

/**
 * A component of its own, so that the ticked ids are read only while a checkbox is shown; outside
 * selection mode the row doesn't depend on them.
 */
function Checkbox({entry}: {entry: WishlistRecord}) {
  const isChecked = holds(useCellValue(aCheckedWishlist), entry.variation_id)

  return (
    <PressArea
      role="checkbox"
      aria-label={`Pilih ${entry.variation_name}`}
      aria-checked={isChecked}
      onPress={() => toggleWishlistChoice(entry.variation_id)}
      style={styles.checkbox}
    >
      <Icon
        name={isChecked ? 'iconCheckboxChecked' : 'iconCheckboxUnchecked'}
        size={spacings.space24}
      />
    </PressArea>
  )
}

/**
 * Pressing it opens the product's page in either mode; it never changes the tick.
 */
function Summary({entry}: {entry: WishlistRecord}) {
  // `id` comes after the spread, so the variation's id wins over an `id` in the record. Gaps in
  // the record are filled: no picture gives an empty `uri`, and an empty price reads "Rp 0". The
  // service badges need exactly `true`, so a missing status or a text such as "1" shows none.
  return (
    <Pressable
      onPress={() => pushRoute('ProductDetail', pageParamsOf({...entry, id: entry.variation_id}))}
      style={styles.summary}
    >
      <Image
        source={{uri: entry.product_image[0] ?? ''}}
        resizeMode="cover"
        style={styles.picture}
      />
      <View flex gap={spacings.space2}>
        <Text numberOfLines={1} type="fs16fw700White">
          {entry.variation_name}
        </Text>
        <ServiceBadge
          isInstant={entry.variation_instant_status === true}
          isKilat={entry.variation_kilat_status === true}
        />
        <Text numberOfLines={1} type="fs14fw500DarkGrey">
          {entry.brand_name}
        </Text>
        <StrikePrice
          master_percentage={entry.master_percentage}
          master_price_text={entry.master_price_text}
        />
        <Text type="fs16fw700Primary">{`Rp ${entry.variation_price_text || '0'}`}</Text>
      </View>
    </Pressable>
  )
}

/**
 * Both sides of the picture are a quarter of the width, which keeps it square on any screen.
 */
const styles = StyleSheet.create({
  row: {paddingBottom: spacings.space12},
  checkbox: {justifyContent: 'center', paddingRight: spacings.space12},
  card: {
    gap: spacings.space4,
    padding: spacings.space12,
    paddingBottom: spacings.space4,
    borderRadius: radius.round15,
    backgroundColor: colors.backgroundImage,
  },
  summary: {flexDirection: 'row', gap: spacings.space12},
  picture: {
    width: percentOfWidth(25),
    height: percentOfWidth(25),
    borderRadius: radius.round15,
    backgroundColor: colors.backgroundPicture,
  },
  // The disabled button says that the product is sold out, which can't be read on the usual light
  // grey.
  soldOut: {backgroundColor: colors.textField, shadowColor: colors.transparent},
  remove: {
    width: spacings.space35,
    height: spacings.space35,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.round12,
    borderWidth: 1,
    borderColor: colors.textField,
  },
})
