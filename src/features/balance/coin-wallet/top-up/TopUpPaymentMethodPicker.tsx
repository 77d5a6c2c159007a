/*
 * Shows the chosen payment method as a button and opens a sheet with the methods on offer. Opening
 * the sheet starts the fetch for the current amount, and a choice is written to the shared draft,
 * where the rest of the form reads it.
 */
import {useState} from 'react'
import {Keyboard} from 'react-native'

import {useLastFound} from '@/core/hooks/useLastFound'
import {useFetched} from '@/core/query/useFetched'
import {useCell, useCellValue} from '@/core/state/useCell'
import {PaymentMethodSheet} from '@/shared/payment/methods/PaymentMethodSheet'
import {SelectButton} from '@/shared/payment/methods/SelectButton'
import type {PaymentMethod} from '@/shared/payment/types'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Spinner} from '@/ui/feedback/Spinner'
import {images} from '@/ui/theme/images'

import {aSelectedDenom, aSelectedPaymentTopUp, fetchPaymentMethodTopUp} from '../coinWalletState'

/** The chosen payment method. A press lists the methods for the chosen top-up amount. */
export function TopUpPaymentMethodPicker() {
  const amount = useCellValue(aSelectedDenom)
  const [method, setMethod] = useCell(aSelectedPaymentTopUp)
  const [isOpen, setOpen] = useState(false)
  // Without a source nothing is fetched, so typing an amount sends no requests while the sheet is
  // closed.
  const offer = useFetched(isOpen ? fetchPaymentMethodTopUp(amount) : undefined)
  // If no methods arrive for this amount, the member can choose from those of an earlier amount.
  const categories = useLastFound(offer.data?.length ? offer.data : undefined)

  function open() {
    // Puts the keyboard away first, so that it does not cover the sheet.
    Keyboard.dismiss()
    setOpen(true)
  }

  // While a fetch runs, the sheet gets an empty list and a spinner, so earlier methods do not pass
  // for the new offer. The failure appears only if there are no earlier methods to fall back on,
  // and it carries the server's message only for a refusal. With an amount of 0 the button is
  // disabled.
  return (
    <>
      <SelectButton
        title={method?.payment_method_name ?? 'Pilih Metode Pembayaran'}
        icon={method ? {uri: method.payment_method_image} : images.iconPaymentGreen}
        isPayment={method !== null}
        disabled={amount === 0}
        onPress={open}
      />
      <PaymentMethodSheet
        isClassic
        ignoresBackdrop
        visible={isOpen}
        paymentCategorys={offer.isFetching ? [] : (categories ?? [])}
        writeFee={writeFee}
        onChoose={setMethod}
        onClose={() => setOpen(false)}
      >
        {offer.isFetching && <Spinner />}
        {isOpen && !offer.isFetching && !categories && (
          <LoadFailure
            text={offer.status === 'refused' ? offer.message : undefined}
            onRetry={offer.reload}
          />
        )}
      </PaymentMethodSheet>
    </>
  )
}

/**
 * Uses the fee text that came with the method and calculates nothing here.
 */
const writeFee = (method: PaymentMethod) => `+${method.payment_fee_text}`
