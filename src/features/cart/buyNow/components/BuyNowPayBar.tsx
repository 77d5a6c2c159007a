/*
 * Draws the promo picker and the pay button with the total. A press goes through `afterNotes` to
 * `pay`, which waits for `syncBuyNow` and starts the payment on the given `road` only if the
 * answer is truthy.
 */
import {StyleSheet} from 'react-native'

import {useCellValue} from '@/core/state/useCell'
import {PayBar} from '@/shared/payment/road/PayBar'
import type {PaymentRoad} from '@/shared/payment/road/usePaymentRoad'
import {LockedFields} from '@/ui/form/LockedFields'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {PromoPicker} from '../../promo/PromoPicker'
import {afterNotes} from '../afterNotes'
import {applyBuyNowPromo, removeBuyNowPromo, syncBuyNow} from '../buyNowEdits'
import {aSelectedPromoBuyNow, sIsOrderChanging, sTotalBuyNow} from '../buyNowState'

/**
 * The caller owns `road`, so this bar and the caller follow the same payment.
 */
export function BuyNowPayBar({road}: {road: PaymentRoad}) {
  const promo = useCellValue(aSelectedPromoBuyNow)
  const total = useCellValue(sTotalBuyNow)
  const isOrderChanging = useCellValue(sIsOrderChanging)

  async function pay() {
    // During a payment, `start` only tells the member that one is running. The order must not
    // change then, so `syncBuyNow` is skipped.
    if (road.isPaying || (await syncBuyNow())) road.start()
  }

  // The promo is locked during a payment because it changes the total. `disabled` follows the
  // order's changes and not the payment, which has `loading`; `pay` has its own branch for a press
  // during a payment.
  return (
    <View style={styles.bar}>
      <LockedFields when={road.isPaying}>
        <PromoPicker promo={promo} onApply={applyBuyNowPromo} onRemove={removeBuyNowPromo} />
      </LockedFields>
      <PayBar
        label="Total Pembayaran"
        amount={total}
        loading={road.isPaying}
        disabled={isOrderChanging}
        onPay={() => afterNotes(pay)}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    gap: spacings.space6,
    paddingTop: spacings.space12,
    paddingBottom: spacings.space6,
    paddingHorizontal: spacings.space16,
    borderTopWidth: spacings.space4,
    borderColor: colors.backgroundImage,
  },
})
