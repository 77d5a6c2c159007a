/*
 * Shows the totals and takes the member through the purchase. `Beli` begins the checkout, and
 * `useCartCheckout` then says when to show the dialog that confirms it. Both steps first commit
 * the note that may still be in its field.
 */
import {StyleSheet} from 'react-native'

import {useCellValue} from '@/core/state/useCell'
import {AmountRow} from '@/shared/payment/summary/AmountRow'
import {Button} from '@/ui/buttons/Button'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {fontType} from '@/ui/theme/fonts'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {sCoupon} from '../promo/state'
import {aSubTotal} from '../state/cells'
import {LEGACY_CART} from '../state/designs'
import {useCartCheckout} from '../useCartCheckout'
import {commitNoteDraft} from './noteDraft'

export function LegacyCartSummary() {
  const subTotal = useCellValue(aSubTotal)
  const coupon = useCellValue(sCoupon)
  const checkout = useCartCheckout(LEGACY_CART)
  // Also guards the total: with a subtotal of 0 and a coupon of 20,000 it shows 0, not -20,000.
  const canBuy = subTotal > 0

  // A refused note, such as one that is too short, stops the purchase before any checkout request.
  function buy() {
    if (commitNoteDraft()) void checkout.begin()
  }

  // A note can be typed after `Beli`, while the checkout is still waiting, so it is committed
  // again here. If it is refused, the dialog closes, because it would otherwise compete with the
  // field for the focus.
  function confirm() {
    if (commitNoteDraft()) checkout.confirm()
    else checkout.close()
  }

  return (
    <View style={styles.card}>
      <Text role="heading" type="fs20fw800White">
        Ringkasan Pesanan
      </Text>
      <AmountRow size="large" title="Sub Total" value={subTotal} />
      <AmountRow size="large" title="Kode Promo" value={coupon} isNegative />
      <AmountRow size="total" title="Total" value={canBuy ? subTotal - coupon : 0} />
      <Button
        preset="button40activesuccess"
        text="Beli"
        disabled={!canBuy}
        loading={checkout.loading}
        onPress={buy}
        textStyle={fontType.fs20fw700White}
        style={[styles.buy, !canBuy && styles.greyed]}
      />
      <ModalConfirmation
        isReverse
        visible={checkout.isConfirming}
        headerText="Sebelum klik Konfirmasi, pastikan pesanan kamu sudah sesuai ya Pobblers!"
        positiveText="Konfirmasi"
        positivePress={confirm}
        onRequestClose={checkout.close}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    gap: spacings.space8,
    padding: spacings.space16,
    borderRadius: radius.round10,
    backgroundColor: colors.backgroundCard,
  },
  buy: {marginTop: spacings.space8},
  greyed: {backgroundColor: colors.darkGrey, shadowColor: colors.transparent},
})
