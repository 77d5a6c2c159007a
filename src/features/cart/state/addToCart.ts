import {AnalyticsMonitoring} from '@/core/analytics/AnalyticsMonitoring'
import {AnalyticsMonitoringEvent} from '@/core/analytics/AnalyticsMonitoringEvent'
import {getProduct} from '@/core/analytics/items'
import {agreed, type ApiResponse} from '@/core/api/envelope'
import type {Task} from '@/core/tasks/runTask'
import {useTask} from '@/core/tasks/useTask'
import {refreshCounters} from '@/shared/notifications/counters'

import {cartApi, postAddToCart} from './api'
import {aIsCartStale} from './cells'
import {hasRoomForStore} from './rules'

export type CartAddition = {
  /** The variation. */
  id: string
  qty: string
  storeId: string
  /** The product's record, for analytics. */
  dataDetail?: Parameters<typeof getProduct>[0]
}

/** Leaves the cart's lines alone: the cart loads itself when it comes to the front. */
export const addToCartTask: Task<[CartAddition], ApiResponse> =
  store =>
  async ({id, qty, storeId, dataDetail}) => {
    const cart = await cartApi.getCartlist()
    if (!cart?.data || cart.errorStatus !== undefined || store.hasMemberLeft()) {
      return {status: false}
    }
    if (!hasRoomForStore(cart.data, storeId)) {
      return {status: false, message: 'Produk anda telah melebihi 10 toko'}
    }

    const answer = await postAddToCart({id, qty})
    if (!agreed(answer)) return {status: false, message: answer?.message}

    store.set(aIsCartStale, true)
    if (dataDetail) {
      void AnalyticsMonitoring.logEvent(
        AnalyticsMonitoringEvent.name.addToCart,
        getProduct(dataDetail),
      )
    }
    refreshCounters(store)
    return {status: true}
  }

/** A second press while one runs would add the product twice. */
export const DoAddToCart = () => useTask(addToCartTask, {single: true})
