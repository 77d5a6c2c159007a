/*
 * Sets up the payment of a Buy Now order on top of `usePaymentRoad`. Sending first runs
 * `prepareToPay`, then looks up the chosen method in the current list, and only then calls the
 * payment request. A paid order is stored, reported and closed by `holdPurchase`; one with an
 * unknown outcome is closed without a report.
 */
import {useRef} from 'react'

import {AnalyticsMonitoring} from '@/core/analytics/AnalyticsMonitoring'
import {AnalyticsMonitoringEvent} from '@/core/analytics/AnalyticsMonitoringEvent'
import {getBuyNowProduct} from '@/core/analytics/items'
import {useOnForeground} from '@/core/hooks/useOnForeground'
import {aProfileData} from '@/core/member/cells'
import {useSwitch} from '@/core/remoteConfig/values'
import {readCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import type {TaskStore} from '@/core/tasks/runTask'
import {refreshCounters} from '@/shared/notifications/counters'
import {aPaymentConfirmationBuyNow} from '@/shared/payment/paymentState'
import {payProcessBuyNow, type PayAnswer, type Payment} from '@/shared/payment/road/paymentApi'
import {usePaymentRoad} from '@/shared/payment/road/usePaymentRoad'
import {renewedMethod} from '@/shared/payment/rules'
import {PAYMENT_FAILED} from '@/shared/payment/texts'
import type {PaymentConfirmationRecord} from '@/shared/payment/types'

import {prepareToPay, catchUpBuyNow} from './buyNowEdits'
import {
  aCartProductBuyNow,
  aPaymentListBuyNow,
  aSelectedPaymentBuyNow,
  aSelectedPromoBuyNow,
  closeBuyNow,
  sTotalBuyNow,
} from './buyNowState'

export function useBuyNowRoad() {
  const line = useCellValue(aCartProductBuyNow)
  const method = useCellValue(aSelectedPaymentBuyNow)
  const amountDue = useCellValue(sTotalBuyNow)
  const paysOnWeb = useSwitch('WEB_PAYMENT')

  // A ref, because the change needs no redraw. `onHandOff` sets it and nothing here resets it, so
  // each later return to the foreground catches up again.
  const wasHandedOff = useRef(false)
  useOnForeground(() => wasHandedOff.current && catchUpBuyNow())

  // Reads the list from its cell at the time of the call, since the list may have changed after
  // the last render, for example during `prepareToPay`. If the method has no renewed counterpart,
  // the answer is a failure and no request is sent.
  function pay(payment: Payment): Promise<PayAnswer> | PayAnswer {
    const renewed = renewedMethod(readCell(aPaymentListBuyNow), method)
    return renewed ? payProcessBuyNow({...payment, method: renewed}, line) : {status: false}
  }

  return usePaymentRoad({
    method,
    amountDue,
    confirmation: 'afterBalanceCheck',
    noMethodText: 'Silakan pilih metode pembayaran terlebih dahulu',
    failureText: PAYMENT_FAILED,
    // No answer from `prepareToPay` counts as a refusal. A refusal is returned as it came, so that
    // whatever else it carries reaches the road.
    async send(payment) {
      const preparation = (await prepareToPay()) ?? {status: false}
      return preparation.status ? pay(payment) : preparation
    },
    onPaid: holdPurchase,
    onUnknown: closeBuyNow,
    resultRoute: record => ({
      name: 'PaymentConfirmationBuyNow',
      params: {transactionCode: record.transaction_code},
    }),
    onHandOff: () => (wasHandedOff.current = true),
    handOff:
      paysOnWeb && line
        ? {kind: 'buyNow', transaction: line, amount: line.transaction_subtotal}
        : undefined,
  })
}

function holdPurchase(record: PaymentConfirmationRecord, cells: TaskStore) {
  const {set, snapshot} = cells
  set(aPaymentConfirmationBuyNow, record)
  refreshCounters(cells)

  const profile = snapshot(aProfileData)
  // Not awaited, so the close below doesn't wait for the report. A total of '25000' is reported as
  // 25000, a missing or unreadable one as 0. Without a profile `member_id_new` stays undefined,
  // where `Number` would give NaN.
  void AnalyticsMonitoring.logEvent(AnalyticsMonitoringEvent.name.buyNowPurchase, {
    payment_method: snapshot(aSelectedPaymentBuyNow)?.payment_method_name ?? '',
    currency: 'IDR',
    transaction_id: record.transaction_code,
    value: Number(record.total) || 0,
    coupon: snapshot(aSelectedPromoBuyNow)?.voucher_code,
    member_name: profile?.member_name,
    member_phone: profile?.member_phone,
    member_email: profile?.member_email,
    member_id: profile?.member_id,
    member_id_new: profile ? Number(profile.member_id) : undefined,
    ...getBuyNowProduct(snapshot(aCartProductBuyNow)),
  })
  // Comes last, because the event above reads the method, the promo and the line of this purchase
  // from their cells.
  closeBuyNow()
}
