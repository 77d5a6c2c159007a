/*
 * Adds a product to the cart on the server and settles additions whose answer was lost. The task
 * reads the cart first, since its quantity shows whether an earlier unanswered addition has
 * worked, and posts only if none has. When the post gets no clear answer, it reads the cart again
 * and compares quantities. `aUnansweredAdditions` carries the earlier quantity from one press to
 * the next.
 */
import {AnalyticsMonitoring} from '@/core/analytics/AnalyticsMonitoring'
import {AnalyticsMonitoringEvent} from '@/core/analytics/AnalyticsMonitoringEvent'
import {getProduct} from '@/core/analytics/items'
import {agreed, asList, outcomeOf, type Answer, type ApiResponse} from '@/core/api/envelope'
import {readCell} from '@/core/state/cells'
import type {Task} from '@/core/tasks/runTask'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {refreshCounters} from '@/shared/notifications/counters'
import {PAYMENT_RUNNING} from '@/shared/payment/texts'

import {cartApi, postAddToCart} from './api'
import {aIsCartBeingPaid, aIsCartStale, aUnansweredAdditions} from './cells'
import {hasRoomForStore, linesOf} from './rules'
import type {CartStoreRecord} from './types'

const ADDITION_UNKNOWN = 'Koneksi terputus. Silakan cek keranjangmu sebelum mencoba lagi.'

export type CartAddition = {
  /** The id of the variation. */
  id: string
  qty: string
  storeId: string
  /** The product's record, for analytics. */
  dataDetail?: Parameters<typeof getProduct>[0]
}

/** Adds the product on the server. The cart's screen loads the change later. */
export const addToCartTask: Task<[CartAddition], ApiResponse> = store => async addition => {
  const {id, qty, storeId, dataDetail} = addition
  if (readCell(aIsCartBeingPaid)) return {status: false, message: PAYMENT_RUNNING}

  const cart = await readCart()
  if (!cart || store.hasMemberLeft()) return {status: false}

  const quantityBefore = quantityIn(cart, id)
  // An earlier addition may have got no answer. If the cart now has more than before that addition,
  // it has worked.
  const isThereAlready = quantityBefore > (readCell(aUnansweredAdditions)[id] ?? Infinity)
  // Without a recorded addition the comparison is with Infinity, so the product is posted. With 3
  // recorded and 6 now in the cart, nothing is posted and the press counts as a success.
  if (!isThereAlready) {
    if (!hasRoomForStore(cart, storeId)) {
      return {status: false, message: 'Produk anda telah melebihi 10 toko'}
    }

    const answer = await postAddToCart({id, qty})
    if (outcomeOf(answer) === 'refused') return {status: false, message: answer?.message}
    store.set(aIsCartStale, true)
    if (!agreed(answer)) {
      // Stores the quantity from before this post, so that the next press can see whether it has
      // grown.
      store.set(aUnansweredAdditions, all => ({...all, [id]: quantityBefore}))
      const cartNow = await readCart()
      // A slow server may still add the product, so the message says that the outcome is unknown.
      if (!cartNow || quantityIn(cartNow, id) <= quantityBefore)
        return {status: false, message: ADDITION_UNKNOWN}
    }
  }

  // Each success ends the record for this id. If it stayed, the next intended addition would be
  // taken for the old one and not be posted.
  store.set(aUnansweredAdditions, ({[id]: _settled, ...others}) => others)
  if (dataDetail) {
    void AnalyticsMonitoring.logEvent(
      AnalyticsMonitoringEvent.name.addToCart,
      getProduct(dataDetail),
    )
  }
  refreshCounters(store)
  return {status: true}
}

async function readCart() {
  // An empty list is truthy and passes the callers' checks, while undefined tells them that the
  // cart could not be read.
  const answer = asList(await cartApi.getCartlist())
  return agreed(answer) ? answer.data : undefined
}

const quantityIn = (cart: CartStoreRecord[], variationId: string) =>
  linesOf(cart)
    .filter(line => String(line.product_variation_id) === variationId)
    .reduce((sum, line) => sum + line.product_qty, 0)

type TellAddition = (answer: Answer) => void

const addAndTellTask: ExclusiveTask<[CartAddition, TellAddition]> =
  store => async (addition, tell) => {
    const answer = await addToCartTask(store)(addition)
    if (!store.hasMemberLeft()) tell(answer)
    return answer.status
  }

export const DoAddToCart = (variationId: string) =>
  useExclusiveTask(`addToCart/${variationId}`, addAndTellTask)
