/*
 * Draws the row of actions under a product: description, delete, move to wishlist and, if the
 * product can be bought, the quantity stepper. The first two only ask the list to open a dialog.
 * Quantity changes go to the cart edits, and the wishlist button runs its own request and shows
 * its progress in place.
 */
import {StyleSheet} from 'react-native'

import {showSnackbar} from '@/core/snackbar'
import {useCellValue} from '@/core/state/useCell'
import {Pressable} from '@/ui/buttons/Pressable'
import {Spinner} from '@/ui/feedback/Spinner'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import type {ImageKey} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {QuantityStepper} from '../../components/QuantityStepper'
import {changeQuantity} from '../../editing/cartEdits'
import {REVAMPED_CART} from '../../state/designs'
import type {CartProductRecord} from '../../state/types'
import {fitTypedQuantity} from '../rules'
import {aWishlistedLines, DoMoveToWishlist} from '../state'
import type {LineDialog} from './LineDialogs'

type Props = {
  line: CartProductRecord
  isUnavailable: boolean
  onOpen: (dialog: LineDialog) => void
}

/** All controls below a product in the cart, not only the quantity. */
export function QtySection({line, isUnavailable, onOpen}: Props) {
  // Turns a typed number into a quantity that fits the stock and returns it to the stepper at
  // once. The snackbar tells the user why, whenever the rule supplies a notice. Nothing is saved
  // here; that happens through onChange.
  function fitTyped(typed: number) {
    const {quantity, notice} = fitTypedQuantity(typed, line.product_stock)
    if (notice) showSnackbar(notice)
    return quantity
  }

  return (
    <View row alignItems="center" gap={spacings.space4}>
      <IconAction
        label="Deskripsi produk"
        icon="iconInfoLightGrey"
        onPress={() => onOpen({kind: 'description', line})}
      />
      <IconAction
        label="Hapus produk"
        icon="iconTrashTrapesium"
        onPress={() => onOpen({kind: 'delete', line})}
      />
      <View flex alignItems="flex-start">
        <WishlistAction line={line} />
      </View>
      {!isUnavailable && (
        <QuantityStepper
          quantity={line.product_qty}
          stock={line.product_stock}
          fitTyped={fitTyped}
          onChange={quantity => changeQuantity(REVAMPED_CART, line, quantity)}
        />
      )}
    </View>
  )
}

/**
 * The divider follows the button, so each action is set apart from whatever comes next in the row.
 */
function IconAction(props: {label: string; icon: ImageKey; onPress: () => void}) {
  return (
    <>
      <Pressable aria-label={props.label} onPress={props.onPress} style={styles.action}>
        <Icon name={props.icon} size={spacings.space20} />
      </Pressable>
      <View style={styles.divider} />
    </>
  )
}

function WishlistAction({line}: {line: CartProductRecord}) {
  const move = DoMoveToWishlist(line.id)
  // A line counts as listed if either source says so: a record with status 0 whose id is in the
  // cell is listed too. The cell must be read on the left of the "or". On the right, a status of 1
  // would skip the hook, and React requires the same hooks on every render.
  const isListed = useCellValue(aWishlistedLines).includes(line.id) || line.wishlist_status === 1
  const label = isListed ? 'Sudah di Wishlist' : 'Pindahkan ke Wishlist'

  // Once listed, the button stays visible but disabled and serves as a status label. The
  // aria-label keeps its name available while the spinner replaces the text.
  return (
    <Pressable
      aria-label={label}
      aria-busy={move.loading}
      disabled={isListed}
      onPress={() => move.execute(line)}
      style={styles.action}
    >
      {move.loading ? (
        <Spinner inline />
      ) : (
        <Text type={isListed ? 'fs14fw600StatusUpdate' : 'fs14fw600DarkGrey'}>{label}</Text>
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  action: {
    minHeight: spacings.space40,
    justifyContent: 'center',
    paddingHorizontal: spacings.space4,
  },
  divider: {width: spacings.space1, height: spacings.space16, backgroundColor: colors.textField},
})
