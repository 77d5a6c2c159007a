/*
 * Connects the current step of the payment road with the sheet that belongs to it. The
 * confirmation leads on to `proceed`, while the PIN, the phone number and the paylater notice each
 * end in `pay`, with whatever the member entered.
 */
import {PinActivationModal} from '@/shared/pin/PinActivationModal'
import {Verification} from '@/shared/pin/Verification'

import {PayLaterNotice} from './PayLaterNotice'
import {PhonePaymentModal} from './PhonePaymentModal'
import {PurchaseConfirmation} from './PurchaseConfirmation'
import type {PaymentRoad} from './usePaymentRoad'

/**
 * The sheets that can appear between the press on "Bayar" and the payment request. At most one is
 * open.
 */
export function PaymentSteps({road}: {road: PaymentRoad}) {
  // `close` takes the place of the setters that two of the sheets expect. `method` can be missing,
  // which is why the paylater notice checks for it.
  const {step, method, close, proceed, pay, pinActivation} = road.steps

  return (
    <>
      <PurchaseConfirmation visible={step === 'confirmation'} onClose={close} onConfirm={proceed} />
      <PinActivationModal {...pinActivation} />
      <Verification
        modalVerif={step === 'pin'}
        setModalVerif={close}
        callbackSuccess={pin => void pay({pin})}
      />
      <PhonePaymentModal
        modalPhone={step === 'phone'}
        setModalPhone={close}
        loading={road.isPaying}
        paymentMethodName={method?.payment_method_name ?? ''}
        fetchSnap={phone => void pay({phone})}
      />
      {step === 'payLater' && method && (
        <PayLaterNotice method={method} onClose={close} onConfirm={() => void pay()} />
      )}
    </>
  )
}
