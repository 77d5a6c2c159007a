import {useState} from 'react'

import type {Cell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {aSelectedPayment, choosePayment} from '@/shared/payment/paymentState'
import {getSnapUrl} from '@/shared/payment/road/paymentApi'
import {usePaymentRoad, type PaymentPlan} from '@/shared/payment/road/usePaymentRoad'
import {featureFeeOf, firstMethod, renewedMethod, totalToPay} from '@/shared/payment/rules'
import type {ChosenMethod, PaymentConfirmationRecord} from '@/shared/payment/types'

import {useCartCatchUp} from '../editing/useCartCatchUp'
import {aFinalSelectedPromo, sCoupon} from '../promo/state'
import {aQuote, aSubTotal} from '../state/cells'
import type {CartDesign} from '../state/designs'
import {finishCheckout, payInTurn} from './state'

/** What the legacy and the revamped checkout do differently, apart from their looks. */
export type CheckoutDesign = Pick<PaymentPlan, 'confirmation' | 'resultRoute'> & {
  cart: CartDesign
  /** The result screen reads the payment's record from this cell. */
  resultCell: Cell<PaymentConfirmationRecord | null>
  adminFeeOf: (method: ChosenMethod | null) => number
  /** The total to pay with this method, before the promo's discount is subtracted. */
  totalOf: (method: ChosenMethod) => number
}

export type CartCheckout = ReturnType<typeof useCheckout>

/**
 * Everything that the legacy and the revamped checkout share: the amounts, the choice of a method
 * and the payment.
 */
export function useCheckout(design: CheckoutDesign) {
  const subtotal = useCellValue(aSubTotal)
  const discount = useCellValue(sCoupon)
  const paymentList = useCellValue(aQuote)?.methods ?? []
  const fee = featureFeeOf(firstMethod(paymentList) ?? {})
  const method = useCellValue(aSelectedPayment)
  const [isChoosing, setChoosing] = useState(false)

  const road = usePaymentRoad({
    method,
    amountDue: method ? design.totalOf(method) - discount : 0,
    confirmation: design.confirmation,
    noMethodText: 'Silakan pilih metode pembayaran',
    failureText: 'Gagal memuat konfirmasi pembayaran, silakan coba kembali.',
    send: payment =>
      payInTurn(design.cart, async methods => {
        const renewed = renewedMethod(methods, method)
        return renewed ? getSnapUrl({...payment, method: renewed}, methods) : {status: false}
      }),
    onPaid(record, cells) {
      cells.set(design.resultCell, record)
      finishCheckout(record, cells)
    },
    onUnknown(cells) {
      cells.reset(aQuote)
      cells.reset(aFinalSelectedPromo)
    },
    resultRoute: design.resultRoute,
  })

  useCartCatchUp(design.cart)

  const amounts = {subtotal, discount, fee, adminFee: design.adminFeeOf(method)}

  return {
    ...amounts,
    total: totalToPay(amounts),
    method,
    road,
    /**
     * Does nothing during a payment, so that the method on screen stays the one that is paid with.
     */
    openMethods: () => setChoosing(!road.isPaying),
    methodSheet: {
      visible: isChoosing,
      paymentCategorys: paymentList,
      onChoose: (chosen: ChosenMethod) => choosePayment(chosen),
      onClose: () => setChoosing(false),
    },
  }
}
