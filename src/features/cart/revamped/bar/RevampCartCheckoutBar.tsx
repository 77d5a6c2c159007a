/*
 * Keeps the promo picker and the pay button at the bottom of the cart and leads the user through
 * payment. The total is worked out here from subtotal, discount and fee, then shared by the pay
 * bar and the breakdown dialog. Pressing pay starts the checkout; a refusal may switch on the note
 * warnings in the lines, while the confirmation dialog follows the checkout's own state.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {writeCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {aFeatureFee} from '@/shared/payment/paymentState'
import {PayBar} from '@/shared/payment/road/PayBar'
import {PurchaseConfirmation} from '@/shared/payment/road/PurchaseConfirmation'
import {totalToPay} from '@/shared/payment/rules'
import {InfoMark} from '@/shared/payment/summary/InfoMark'
import {ModalView} from '@/ui/modal/ModalView'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {sShownCart} from '../../editing/shownCart'
import {PromoPicker} from '../../promo/PromoPicker'
import {applyPromo, removePromo, sAppliedPromo, sCoupon} from '../../promo/state'
import {aSubTotal} from '../../state/cells'
import {REVAMPED_CART} from '../../state/designs'
import {onlyOpenStores, tickedLines} from '../../state/rules'
import {useCartCheckout} from '../../useCartCheckout'
import {isAboutNotes} from '../rules'
import {aNotesValidation} from '../state'
import {CartPriceBreakdown} from './CartPriceBreakdown'

/**
 * Writes the flag for every refusal passed in, not only for those about notes, so a refusal for
 * another reason turns the warnings off.
 */
const markMissingNotes = (refusal: string) =>
  writeCell(aNotesValidation, {show: isAboutNotes(refusal)})

export function RevampCartCheckoutBar() {
  const promo = useCellValue(sAppliedPromo)
  const total = totalToPay({
    subtotal: useCellValue(aSubTotal),
    discount: useCellValue(sCoupon),
    fee: useCellValue(aFeatureFee),
  })
  // Without ticked products, the total may still contain a service fee, but there is nothing to
  // buy.
  const hasGoods = tickedLines(onlyOpenStores(useCellValue(sShownCart))).length > 0
  const checkout = useCartCheckout(REVAMPED_CART, markMissingNotes)
  const [isExplaining, setExplaining] = useState(false)

  // Old warnings are cleared before the checkout begins. In the opposite order, this write could
  // wipe out a warning that the new attempt has just raised.
  function pay() {
    writeCell(aNotesValidation, {show: false})
    void checkout.begin()
  }

  // Paying needs both ticked goods and a positive total. With nothing ticked and a fee of 2,000,
  // the total is positive but the button stays disabled; with goods ticked and a total of 0, it is
  // disabled too.
  return (
    <View style={styles.bar}>
      <PromoPicker promo={promo} onApply={applyPromo} onRemove={removePromo} />
      <PayBar
        label="Total Pembayaran"
        mark={<InfoMark about="Total Pembayaran" onPress={() => setExplaining(true)} />}
        amount={total}
        loading={checkout.loading}
        disabled={!hasGoods || total <= 0}
        onPay={pay}
      />
      <ModalView
        visible={isExplaining}
        headerText="Total Pesanan"
        headerType="fs16fw700White"
        onRequestClose={() => setExplaining(false)}
      >
        <CartPriceBreakdown total={total} />
      </ModalView>
      <PurchaseConfirmation
        visible={checkout.isConfirming}
        onConfirm={checkout.confirm}
        onClose={checkout.close}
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
    borderTopWidth: spacings.space1,
    borderColor: colors.backgroundImage,
  },
})
