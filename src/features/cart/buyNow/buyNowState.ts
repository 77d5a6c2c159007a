import {AnalyticsMonitoring} from '@/core/analytics/AnalyticsMonitoring'
import {AnalyticsMonitoringEvent} from '@/core/analytics/AnalyticsMonitoringEvent'
import {getProduct} from '@/core/analytics/items'
import {agreed, failureMessage, outcomeOf, type Answer} from '@/core/api/envelope'
import {showSnackbar} from '@/core/snackbar'
import {cellField, derived, memberCell, readCell, resetCell, type Setter} from '@/core/state/cells'
import {memberCellFamily} from '@/core/state/families'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {tellIfPaying} from '@/shared/payment/road/runningPayment'
import {totalToPay} from '@/shared/payment/rules'
import type {ChosenMethod, FeatureFee, PaymentCategory} from '@/shared/payment/types'

import {createRowWriter, withChanges, type RowEdit, type Turn} from '../editing/rowWriter'
import type {AppliedPromo} from '../promo/types'
import type {CartProductRecord, CartStoreRecord} from '../state/types'
import {postBuyNowAdd} from './buyNowApi'

type Store = Omit<CartStoreRecord, 'products'>
export type BuyNowOrder = {store: Store; line: CartProductRecord}

type Checkout = {
  store: Store | null
  /** The order's one line, as the server has it. */
  line: CartProductRecord | null
  methods: PaymentCategory[]
  hasAskedForMethods: boolean
  /**
   * True once the member has tried to pay with these `methods`. The next try loads them again,
   * since the server accepts a payment only for its newest list.
   */
  wasPaymentTried: boolean
  method: ChosenMethod | null
  promo: AppliedPromo | null
  fee: FeatureFee | null
  /**
   * Set if the server may hold another order than the one on screen, for example because the answer to
   * this change was lost. `resendOrder` then sends the order again.
   */
  unansweredEdit: RowEdit | null
  /**
   * True when cancelling a promo may have failed. It is cancelled again before the next payment.
   */
  isCancelOwed: boolean
}

/**
 * Everything about the open checkout. It is one cell, so that `closeBuyNow` can empty it at once.
 */
const aCheckout = memberCell<Checkout>('checkoutBuyNow', {
  store: null,
  line: null,
  methods: [],
  hasAskedForMethods: false,
  wasPaymentTried: false,
  method: null,
  promo: null,
  fee: null,
  unansweredEdit: null,
  isCancelOwed: false,
})

export const aCartStoreBuyNow = cellField(aCheckout, 'store')
export const aCartProductBuyNow = cellField(aCheckout, 'line')
export const aPaymentListBuyNow = cellField(aCheckout, 'methods')
export const aHasAskedForMethods = cellField(aCheckout, 'hasAskedForMethods')
export const aWasPaymentTried = cellField(aCheckout, 'wasPaymentTried')
export const aSelectedPaymentBuyNow = cellField(aCheckout, 'method')
export const aSelectedPromoBuyNow = cellField(aCheckout, 'promo')
export const aFeatureFeeBuyNow = cellField(aCheckout, 'fee')
export const aUnansweredEdit = cellField(aCheckout, 'unansweredEdit')
export const aIsCancelOwedBuyNow = cellField(aCheckout, 'isCancelOwed')

/** Whether an order of this product has been changed since the member signed in. */
export const afWasOrderChanged = memberCellFamily<string, boolean>('wasBuyNowChanged', false)

/**
 * Sends the requests of the open checkout one after the other. Closing the checkout drops those
 * that wait.
 */
export const buyNowWriter = createRowWriter('buyNow')

/**
 * Like `buyNowWriter.askInTurn`, but `ask` also gets the order's line, with all earlier changes.
 */
export const inTurnWithLine = <Reply>(
  ask: (turn: Turn, line: CartProductRecord) => Promise<Reply>,
) =>
  buyNowWriter.askInTurn(async turn => {
    const line = readCell(aCartProductBuyNow)
    return line ? ask(turn, line) : undefined
  })

/** True while a waiting or running request may still change the total. */
export const sIsOrderChanging = buyNowWriter.sIsBusy

/** The order's line, with the changes that are still being saved. */
export const sShownLine = derived(get => {
  const line = get(aCartProductBuyNow)
  return line && withChanges(line, get(buyNowWriter.sChanges))
})

export const sSubtotalBuyNow = derived(
  get => Number(get(aCartProductBuyNow)?.transaction_subtotal) || 0,
)
export const sCouponBuyNow = derived(get => get(aSelectedPromoBuyNow)?.voucher_money ?? 0)

/** The price of the goods, less the promo's discount. */
export const sTotalBuy = derived(get => get(sSubtotalBuyNow) - get(sCouponBuyNow))

/** What the member pays, fees included. */
export const sTotalBuyNow = derived(get =>
  totalToPay({
    subtotal: get(sTotalBuy),
    fee: get(aFeatureFeeBuyNow),
    adminFee: get(aSelectedPaymentBuyNow)?.payment_fee,
  }),
)

export const acceptedData = <Data>(answer: Answer<Data>) =>
  agreed(answer) ? answer.data : undefined

export function orderOf(answer: Answer<CartStoreRecord[]>): BuyNowOrder | undefined {
  const group = acceptedData(answer)?.[0]
  if (!group?.products[0]) return undefined
  const {products, ...store} = group
  return {store, line: group.products[0]}
}

/**
 * Sends a request that is answered with the buy-now order. Sends it again if the answer is lost,
 * since nothing else loads the order.
 */
export async function sendForOrder(
  request: () => Promise<Answer<CartStoreRecord[]>>,
  isDropped: () => boolean,
) {
  const answer = await request()
  if (orderOf(answer) || outcomeOf(answer) === 'refused' || isDropped()) return answer

  const second = await request()
  // A refusal may now mean that the first request has worked, so the outcome is uncertain.
  return second && !second.status ? {...second, isUncertain: true} : second
}

export function holdOrder(set: Setter, {store, line}: BuyNowOrder) {
  set(aCartStoreBuyNow, store)
  set(aCartProductBuyNow, line)
}

/** Drops unsent changes, and ignores answers that arrive later. */
export function closeBuyNow() {
  buyNowWriter.discard()
  resetCell(aCheckout)
}

type Purchase = {
  /** The id of the variation. */
  id: string
  /** The product's record, for analytics. */
  dataDetail?: Parameters<typeof getProduct>[0]
}

/** Creates an order of one piece. The product's minimum order applies only to the cart. */
export const buyNowTask: ExclusiveTask<[Purchase]> =
  ({set, hasMemberLeft}) =>
  async ({id, dataDetail}) => {
    if (tellIfPaying()) return
    const answer = await sendForOrder(() => postBuyNowAdd(id), hasMemberLeft)
    if (hasMemberLeft()) return
    const order = orderOf(answer)
    if (!order) return showSnackbar(failureMessage(answer, 'Gagal menambahkan produk ke keranjang'))

    // Without this, the promo of an older order could stay in the new one.
    closeBuyNow()
    holdOrder(set, order)
    // A late note for an earlier order of this product may still reach this one. So the checkout sends
    // the order again.
    if (readCell(afWasOrderChanged(id))) set(aUnansweredEdit, {note: order.line.notes})
    if (dataDetail) {
      void AnalyticsMonitoring.logEvent(
        AnalyticsMonitoringEvent.name.buyNow,
        getProduct(dataDetail),
      )
    }
    return true
  }

/** One at a time: each new buy-now order replaces the last one on the server. */
export const DoBuyNow = () => useExclusiveTask('buyNow', buyNowTask)
