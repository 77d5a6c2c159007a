/*
 * Draws one product of the seller's list, and a set of shimmering placeholders. The card keeps no
 * state: it takes a row and perhaps a newer count of codes, and reports presses to the parent.
 * Whether the row is Instant decides the badge and also the second button, which leads either to
 * the voucher codes or to the quick edit of the stock.
 */
import {StyleSheet} from 'react-native'

import {thousandSeparator} from '@/core/format/money'
import {Button} from '@/ui/buttons/Button'
import {Pressable} from '@/ui/buttons/Pressable'
import {Shimmer} from '@/ui/feedback/Shimmer'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {fontType} from '@/ui/theme/fonts'
import {images} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {StockStatusBadge} from '../../StockStatusBadge'
import type {MyProductRow} from '../myProductApi'
import {isInstant, isKilat} from '../rules'
import type {QuickEdit} from './UpdatePartialModal'

type Props = {
  row: MyProductRow
  /**
   * The newest count of unsold voucher codes. Without one, the card shows the stock that came with
   * the row.
   */
  codeCount: number | undefined
  /**
   * Takes the whole row, since the quick edit starts from its stored price or stock.
   */
  onQuickEdit: (edit: QuickEdit) => void
  onCodes: (variationId: string) => void
  /**
   * Gets the row rather than its id, because the menu checks for itself whether the row is
   * Instant.
   */
  onMenu: (row: MyProductRow) => void
}

/**
 * Shows any `codeCount` it is given, even for a row without codes, so the parent must pass one for
 * Instant rows alone.
 */
export function MyProductCard({row, codeCount, onQuickEdit, onCodes, onMenu}: Props) {
  const hasCodes = isInstant(row)
  // A row that is both Instant and Kilat gets the Instant badge, because that is tested first.
  const label = hasCodes ? images.badgeInstant : isKilat(row) ? images.tenMinutesBlue : undefined
  // Compares with `undefined` because a count of 0 is real: a row loaded with stock 4 whose newest
  // count is 0 must show 0, not 4. The stock badge below makes the same choice with `??`, which
  // keeps 0 too.
  const stock = codeCount === undefined ? row.variation_stock_text : thousandSeparator(codeCount)

  return (
    <View testID="myProductCardTI" style={styles.card}>
      <View style={styles.line}>
        <ProductStatusPill />
        {label ? <Image source={label} style={styles.label} /> : null}
      </View>
      <View row gap={spacings.space12}>
        <Image source={{uri: row.product_image}} resizeMode="cover" style={styles.picture} />
        <View flex gap={spacings.space4}>
          <Text numberOfLines={2} type="fs16fw600White">
            {row.name}
          </Text>
          <View wrap style={styles.line}>
            <Text type="fs14fw500DarkGrey">{`Stock : ${stock}`}</Text>
            <StockStatusBadge stock={codeCount ?? row.variation_stock} />
          </View>
          <Text type="fs16fw700Primary">{`Rp ${row.variation_price_text}`}</Text>
        </View>
      </View>
      <View style={styles.line}>
        <Button
          flex
          preset="button35activesuccess"
          text="Ubah Harga"
          onPress={() => onQuickEdit({type: 'PRICE', row})}
        />
        <Button
          flex
          preset="button35borderGreen"
          text={hasCodes ? 'Atur Voucher' : 'Ubah Stock'}
          textStyle={fontType.fs14fw600Primary}
          style={styles.outlined}
          onPress={() => (hasCodes ? onCodes(row.variation_id) : onQuickEdit({type: 'STOCK', row}))}
        />
        <Pressable aria-label={`Menu ${row.name}`} onPress={() => onMenu(row)} style={styles.menu}>
          <Text type="fs16fw700White">. . .</Text>
        </Pressable>
      </View>
    </View>
  )
}

function ProductStatusPill() {
  return (
    <View style={styles.pill}>
      <Text type="fs14fw700SecondaryGreen">Aktif</Text>
    </View>
  )
}

/**
 * The three places are fixed and never change their order, so their numbers can serve as keys.
 */
export function MyProductShimmer() {
  return (
    <View gap={spacings.space12} paddingHorizontal={spacings.space16}>
      {[1, 2, 3].map(place => (
        <Shimmer key={place} height={spacings.space180} borderRadius={radius.round12} />
      ))}
    </View>
  )
}

/**
 * The bottom padding of `menu` lifts its dots, which sit on the baseline, towards the middle of
 * the button.
 */
const styles = StyleSheet.create({
  card: {
    gap: spacings.space8,
    marginHorizontal: spacings.space16,
    marginBottom: spacings.space12,
    padding: spacings.space12,
    paddingBottom: spacings.space4,
    borderRadius: radius.round12,
    backgroundColor: colors.backgroundProduct,
  },
  line: {flexDirection: 'row', alignItems: 'center', columnGap: spacings.space8},
  pill: {
    paddingHorizontal: spacings.space10,
    paddingVertical: spacings.space2,
    borderRadius: radius.round10,
    backgroundColor: colors.secondaryGreen,
  },
  label: {width: spacings.space62, height: spacings.space20},
  picture: {
    width: spacings.space72,
    height: spacings.space72,
    borderRadius: radius.round8,
    backgroundColor: colors.backgroundImage,
  },
  outlined: {borderWidth: 1},
  menu: {
    alignItems: 'center',
    justifyContent: 'center',
    width: spacings.space44,
    height: spacings.space35,
    paddingBottom: spacings.space8,
    borderWidth: 1,
    borderColor: colors.textField,
    borderRadius: radius.round12,
  },
})
