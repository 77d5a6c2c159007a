import {agreed, failureMessage, outcomeOf} from '@/core/api/envelope'
import {sToken} from '@/core/member/cells'
import {dashboardTask} from '@/core/member/tasks'
import {openDestination, popToMainTabs, routeInFront} from '@/core/navigation/openRoute'
import type {Destination} from '@/core/navigation/routes'
import {showSnackbar, SNACKBAR_LONG_MS} from '@/core/snackbar'
import {runTask, type TaskStore} from '@/core/tasks/runTask'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'

import {CHECK_ORDERS, PAYMENT_UNKNOWN} from '../texts'
import type {ChosenMethod, PaymentConfirmationRecord} from '../types'
import type {PayAnswer, Payment, Proof} from './paymentApi'
import {aTokenPayment} from './paymentKey'
import {PAY_KEY} from './runningPayment'

/** Whoever has waited for two minutes may be looking elsewhere. */
export const UNKNOWN_NOTICE_MS = 2 * SNACKBAR_LONG_MS

/** How the member learns of each outcome. */
export type Endings = {
  paid: (result: Destination, hasLeft: boolean) => void
  refused: (message: string) => void
  /** Says where to look, after the server's `reason` if it gave one. */
  unknown: (reason?: string) => void
}

/**
 * A purchase's result opens above the main tabs, in place of all that led to it. Who has gone on from
 * the checkout keeps the screen below it, and what was typed there.
 */
const PURCHASE_ENDINGS: Endings = {
  paid(result, hasLeft) {
    if (!hasLeft) popToMainTabs()
    openDestination(result)
  },
  refused: message => showSnackbar(message, SNACKBAR_LONG_MS),
  unknown: reason =>
    showSnackbar(reason ? `${reason}\n${CHECK_ORDERS}` : PAYMENT_UNKNOWN, UNKNOWN_NOTICE_MS),
}

/** What one checkout pays for, and what follows. */
export type Payable = {
  /** The request: `getSnapUrl` or `payProcessBuyNow`, with the checkout's own records. */
  send: (payment: Payment) => Promise<PayAnswer>
  /** For a refusal without words of its own. */
  failureText: string
  /** Holds the record, reports the purchase, clears what is used up. The screen may be gone. */
  onPaid: (record: PaymentConfirmationRecord, cells: TaskStore) => void
  /** Shuts the checkout: what may have been paid for must not be ready to be paid for again. */
  onUnknown: (cells: TaskStore) => void
  resultRoute: (record: PaymentConfirmationRecord) => Destination
  /** For a payment that is no purchase. */
  endings?: Endings
}

export type PayOutcome =
  {kind: 'paid'; record: PaymentConfirmationRecord} | {kind: 'refused'} | {kind: 'unknown'}

export function payOutcomeOf(answer: PayAnswer): PayOutcome {
  if (outcomeOf(answer) === 'refused') return {kind: 'refused'}
  // A yes without a record has taken the money, but can't say what the member has to do next.
  const record = agreed(answer) ? answer.data?.[0] : undefined
  return record ? {kind: 'paid', record} : {kind: 'unknown'}
}

type Attempt = Proof & {method: ChosenMethod}

export const payTask: ExclusiveTask<[Payable, Attempt]> = cells => async (order, attempt) => {
  const {endings = PURCHASE_ENDINGS} = order
  const tokenPayment = cells.snapshot(aTokenPayment)
  if (!tokenPayment) return endings.refused(order.failureText)

  const checkout = routeInFront()?.key
  const answer = await order.send({...attempt, tokenPayment, session: cells.snapshot(sToken)})
  const outcome = payOutcomeOf(answer)
  const reason = answer?.reason
  if (outcome.kind === 'refused') {
    // Words in place of a receipt are taken for a refusal, but the money may be gone all the same.
    if (reason) return endings.unknown(reason)
    return endings.refused(failureMessage(answer, order.failureText))
  }
  if (cells.hasMemberLeft()) return

  // A PIN means that one of the member's balances was asked to pay.
  if (attempt.pin) void runTask(dashboardTask)
  if (outcome.kind === 'unknown') {
    order.onUnknown(cells)
    return endings.unknown(reason)
  }

  order.onPaid(outcome.record, cells)
  endings.paid(order.resultRoute(outcome.record), routeInFront()?.key !== checkout)
  return true
}

/** None between a success and its screen either. */
export const DoPay = () => useExclusiveTask(PAY_KEY, payTask, {leavesScreen: true})
