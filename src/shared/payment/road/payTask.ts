import {agreed, failureMessage, outcomeOf} from '@/core/api/envelope'
import {sToken} from '@/core/member/cells'
import {dashboardTask} from '@/core/member/tasks'
import {openDestination, popToMainTabs, routeInFront} from '@/core/navigation/openRoute'
import type {Destination} from '@/core/navigation/routes'
import {hideSnackbar, showSnackbar, SNACKBAR_LONG_MS} from '@/core/snackbar'
import {runTask, type TaskStore} from '@/core/tasks/runTask'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'

import {CHECK_ORDERS, PAYMENT_UNKNOWN} from '../texts'
import type {ChosenMethod, PaymentConfirmationRecord} from '../types'
import type {PayAnswer, Payment, PinOrPhone} from './paymentApi'
import {aTokenPayment} from './paymentKey'
import {PAY_KEY} from './runningPayment'

/** A message about an unknown outcome stays longer, since the member may have looked away. */
export const UNKNOWN_NOTICE_MS = 2 * SNACKBAR_LONG_MS

/** Tells the member how a payment has ended. */
export type Endings = {
  paid: (result: Destination, hasLeft: boolean) => void
  refused: (message: string) => void
  /** Tells the member where to check the payment. `reason` is the server's message, if any. */
  unknown: (reason?: string) => void
}

const PURCHASE_ENDINGS: Endings = {
  paid(result, hasLeft) {
    // If the member has left the checkout, their new screen stays open below the result.
    if (!hasLeft) popToMainTabs()
    openDestination(result)
  },
  refused: message => showSnackbar(message, SNACKBAR_LONG_MS),
  unknown: reason =>
    showSnackbar(reason ? `${reason}\n${CHECK_ORDERS}` : PAYMENT_UNKNOWN, UNKNOWN_NOTICE_MS),
}

/** What one checkout pays for, and what happens afterwards. */
export type Payable = {
  /** Sends the payment to the server, for example with `getSnapUrl`. */
  send: (payment: Payment) => Promise<PayAnswer>
  /** Shown when the server refuses without a message. */
  failureText: string
  /**
   * Saves the record for the result screen and clears the order. Must work even if the member has
   * already closed the checkout.
   */
  onPaid: (record: PaymentConfirmationRecord, cells: TaskStore) => void
  /** Must close the checkout: the payment may have been made, and the member could pay twice. */
  onUnknown: (cells: TaskStore) => void
  resultRoute: (record: PaymentConfirmationRecord) => Destination
  /**
   * What the member sees after the payment. Needed for a payment that is no purchase, such as a
   * top-up.
   */
  endings?: Endings
}

export type PayOutcome =
  {kind: 'paid'; record: PaymentConfirmationRecord} | {kind: 'refused'} | {kind: 'unknown'}

export function payOutcomeOf(answer: PayAnswer): PayOutcome {
  if (outcomeOf(answer) === 'refused') return {kind: 'refused'}
  // A success without a record counts as unknown: the money may be gone.
  const record = agreed(answer) ? answer.data?.[0] : undefined
  return record ? {kind: 'paid', record} : {kind: 'unknown'}
}

type Attempt = PinOrPhone & {method: ChosenMethod}

export const payTask: ExclusiveTask<[Payable, Attempt]> = cells => async (order, attempt) => {
  const {endings = PURCHASE_ENDINGS} = order
  // Otherwise, the error of an earlier try could still show above "Pembayaran Berhasil!".
  hideSnackbar()
  const tokenPayment = cells.snapshot(aTokenPayment)
  if (!tokenPayment) return endings.refused(order.failureText)

  const checkout = routeInFront()?.key
  const answer = await order.send({...attempt, tokenPayment, session: cells.snapshot(sToken)})
  const outcome = payOutcomeOf(answer)
  const reason = answer?.reason
  if (outcome.kind === 'refused' && !reason) {
    return endings.refused(failureMessage(answer, order.failureText))
  }
  if (cells.hasMemberLeft()) return

  // A PIN means that the member pays from a balance, which may have changed.
  if (attempt.pin) void runTask(dashboardTask)
  if (outcome.kind !== 'paid') {
    if (outcome.kind === 'unknown') order.onUnknown(cells)
    // If a `reason` came in place of a payment record, it is probably a refusal. But the member may
    // have paid.
    return endings.unknown(reason)
  }

  order.onPaid(outcome.record, cells)
  endings.paid(order.resultRoute(outcome.record), routeInFront()?.key !== checkout)
  return true
}

/**
 * After a success, the button stays busy while the result screen opens, so that nobody pays twice.
 */
export const DoPay = () => useExclusiveTask(PAY_KEY, payTask, {leavesScreen: true})
