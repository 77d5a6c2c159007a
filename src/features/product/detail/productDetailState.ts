import {AnalyticsMonitoring} from '@/core/analytics/AnalyticsMonitoring'
import {AnalyticsMonitoringEvent} from '@/core/analytics/AnalyticsMonitoringEvent'
import {getProduct} from '@/core/analytics/items'
import {asList, type Answer} from '@/core/api/envelope'
import {sToken} from '@/core/member/cells'
import type {RouteParams} from '@/core/navigation/routes'
import type {FetchSource} from '@/core/query/useFetched'
import {runTask, type Task} from '@/core/tasks/runTask'
import {afterNextPaint} from '@/core/timing'
import {askForPage} from '@/shared/product/productDetail'
import type {ProductListItem} from '@/shared/product/ProductListItem'

import {
  getProductRelevan,
  getProductReview,
  postLastViewedProduct,
  type ProductDetailRecord,
  type ReviewRecord,
} from './productDetailApi'

export const postLastViewedProductTask: Task<[variationId: string], Answer> =
  ({snapshot}) =>
  variationId =>
    postLastViewedProduct({token: snapshot(sToken), variationId})

function noteAsViewed(product: ProductDetailRecord) {
  void runTask(postLastViewedProductTask, product.variation_id)
  void AnalyticsMonitoring.logEvent(AnalyticsMonitoringEvent.name.viewContent, getProduct(product))
}

/** A list with the page's product, or an empty list if there is no such product. */
export const fetchProductDetail = (
  {productid, slug}: RouteParams['ProductDetail'],
  visit: string,
): FetchSource<ProductDetailRecord[]> => ({
  // `visit` is the page's route key, so that each page loads the current price and stock.
  key: ['fetchProductDetail', visit, productid, slug],
  freshForMs: Infinity,
  // Otherwise, a browser's Forward button would open the page with the old price and stock.
  endsWithPage: true,
  async fetch() {
    const answer = asList(await askForPage({productid, slug}))
    const product = answer?.data?.[0]
    if (product) afterNextPaint(() => noteAsViewed(product))
    return answer
  },
})

export const fetchProductReview = (variationId: string): FetchSource<ReviewRecord[]> => ({
  key: ['fetchProductReview', variationId],
  fetch: async () => asList(await getProductReview(variationId)),
})

export const fetchProductRelevan = (variationId: string): FetchSource<ProductListItem[]> => ({
  key: ['fetchProductRelevan', variationId],
  fetch: async () => asList(await getProductRelevan(variationId)),
})
