/*
 * Draws one cart line and leads its actions to the shared cart functions. In an open store the
 * line has a checkbox, a note and a quantity; in a closed one only a delete link is left beside
 * the product. The only state here is whether the delete dialog is open. Everything else comes
 * from `line`, so an edit shows when the parent passes the changed record.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {ServiceBadge} from '@/shared/product/badges'
import {Pressable} from '@/ui/buttons/Pressable'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {percentOfWidth, radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {ProductLink} from '../components/ProductLink'
import {tickLine} from '../editing/cartEdits'
import {DoDeleteCart} from '../editing/deleteLines'
import {LEGACY_CART} from '../state/designs'
import {badgeOf, isTicked} from '../state/rules'
import type {CartProductRecord} from '../state/types'
import {CartCheckbox} from './CartCheckbox'
import {DeleteDialog} from './DeleteDialog'
import {NotesSection} from './NotesSection'
import {QtySection} from './QtySection'

/**
 * Leaving out `isStoreClosed` means that the store is open, as `LegacyCart` does for its open
 * stores.
 */
type Props = {line: CartProductRecord; isStoreClosed?: boolean}

/**
 * A product in the legacy cart. If its store is closed, the product can only be opened or deleted.
 */
export function LegacyCartItem({line, isStoreClosed}: Props) {
  const deletion = DoDeleteCart(LEGACY_CART, line.id)
  const [isAsking, setIsAsking] = useState(false)
  // Used by the delete link and by `QtySection`, so both ways of removing the line lead to the
  // same question.
  const ask = () => setIsAsking(true)

  return (
    <View testID={`cartLine${line.id}TI`} gap={spacings.space6}>
      <View row alignItems="center" gap={spacings.space10}>
        {!isStoreClosed && (
          <CartCheckbox
            label={`Pilih ${line.product_name}`}
            value={isTicked(line)}
            onChange={checked => tickLine(LEGACY_CART, line.id, checked)}
          />
        )}
        <Product line={line} isStoreClosed={isStoreClosed} />
      </View>
      {isStoreClosed ? (
        <Pressable hitSlop={spacings.space8} onPress={ask} style={styles.deleteLink}>
          <Text type="fs14fw600White">Hapus </Text>
          <Icon name="iconDelete" size={spacings.space20} />
        </Pressable>
      ) : (
        <View style={styles.underProduct}>
          <NotesSection line={line} />
          <QtySection line={line} onDelete={ask} />
        </View>
      )}
      {isAsking && <DeleteDialog deletion={deletion} onClose={() => setIsAsking(false)} />}
    </View>
  )
}

function Product({line, isStoreClosed}: Props) {
  // Undefined for an open store, so that `??` falls through to each text's own type. In a closed
  // store all three texts take this one, and the price shrinks from size 16 to 14 as well.
  const grey = isStoreClosed ? 'fs14fw700Black50' : undefined

  return (
    <ProductLink
      line={line}
      isUnavailable={isStoreClosed}
      style={styles.product}
      photoStyle={styles.photo}
    >
      <View flex gap={spacings.space2}>
        <Text type={grey ?? 'fs14fw700White'} numberOfLines={2}>
          {line.product_name}
        </Text>
        <ServiceBadge {...badgeOf(line)} />
        <Text type={grey ?? 'fs14fw700PrimaryPurple'} numberOfLines={1}>
          {line.brand_name}
        </Text>
        <Text type={grey ?? 'fs16fw700Primary'}>Rp {line.product_price_text}</Text>
      </View>
    </ProductLink>
  )
}

/**
 * `space35` is the checkbox's `space25` plus the `space10` gap of the row, so the note starts
 * where the photo does. Both sides of the photo are taken from the screen's width, which keeps it
 * square.
 */
const styles = StyleSheet.create({
  product: {alignItems: 'center'},
  photo: {
    width: percentOfWidth(22),
    height: percentOfWidth(22),
    borderRadius: radius.round10,
  },
  underProduct: {paddingLeft: spacings.space35},
  deleteLink: {flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end'},
})
