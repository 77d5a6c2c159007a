/*
 * Shows the chosen payment method as a field and opens the sheet in which another can be chosen.
 * The press passes through `afterNotes` first; the choice goes to `chooseBuyNowMethod`, and the
 * field redraws from the cell.
 */
import {useState} from 'react'

import {useSwitch} from '@/core/remoteConfig/values'
import {useCellValue} from '@/core/state/useCell'
import {PaymentMethodSheet} from '@/shared/payment/methods/PaymentMethodSheet'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Spinner} from '@/ui/feedback/Spinner'

import {MethodField} from '../../components/MethodField'
import {afterNotes} from '../afterNotes'
import {chooseBuyNowMethod, loadBuyNowMethods} from '../buyNowEdits'
import {
  aPaymentListBuyNow,
  aSelectedPaymentBuyNow,
  sIsOrderChanging,
  sTotalBuyNow,
} from '../buyNowState'

/** Draws nothing if the switch `WEB_PAYMENT` is on: the method is then chosen on the website. */
export function BuyNowPaymentPicker() {
  const [isOpen, setOpen] = useState(false)
  const method = useCellValue(aSelectedPaymentBuyNow)
  const categories = useCellValue(aPaymentListBuyNow)
  const isOrderChanging = useCellValue(sIsOrderChanging)
  const amountDue = useCellValue(sTotalBuyNow)
  // Stands below the other hooks, because React needs the same hooks in the same order at each
  // render, even if the switch changes.
  if (useSwitch('WEB_PAYMENT')) return null

  // An empty list has two meanings: while the order is changing the methods may still come, so a
  // spinner shows; otherwise loading has failed and can be retried.
  return (
    <>
      <MethodField method={method} onPress={() => afterNotes(() => setOpen(true))} />
      <PaymentMethodSheet
        ignoresBackdrop
        visible={isOpen}
        paymentCategorys={categories}
        amountDue={amountDue}
        onChoose={chooseBuyNowMethod}
        onClose={() => setOpen(false)}
      >
        {categories.length === 0 &&
          (isOrderChanging ? <Spinner /> : <LoadFailure onRetry={loadBuyNowMethods} />)}
      </PaymentMethodSheet>
    </>
  )
}
