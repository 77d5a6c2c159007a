/*
 * Describes and sends the product page's requests for reviews, related products and the last
 * viewed product. The two lists are read with a query and checked against a shape, while the view
 * is sent as a form with the member's token.
 */
import {apiClient} from '@/core/api/clients'
import {MP_PRODUCT_RELEVAN, MP_PRODUCT_TERAKHIR, MP_REVIEW} from '@/core/api/endpoints'
import {send} from '@/core/api/send'
import {each, list, record, text, type Shaped} from '@/core/api/shape'
import {productShape} from '@/shared/product/ProductListItem'

export type {ProductDetailRecord} from '@/shared/product/productDetail'

export const reviewShape = record(
  each(
    text,
    'review_id',
    'review_rating',
    'review_description',
    'member_name',
    'member_photo',
    'created',
  ),
)

export type ReviewRecord = Shaped<typeof reviewShape>

/**
 * Asks for the first page only, so an eleventh review is not fetched.
 */
export const getProductReview = (variationId: string) =>
  send(apiClient, {
    path: MP_REVIEW,
    query: {productid: variationId, page: 1, limit: 10},
    expects: list(reviewShape),
  })

export const getProductRelevan = (variationId: string) =>
  send(apiClient, {
    path: MP_PRODUCT_RELEVAN,
    query: {limit: 6, id: variationId},
    expects: list(productShape),
  })

/**
 * The token is a parameter because the calling task takes it from its own snapshot.
 */
export const postLastViewedProduct = ({token, variationId}: {token: string; variationId: string}) =>
  send(apiClient, {
    path: MP_PRODUCT_TERAKHIR,
    form: {productid: variationId},
    token,
    onFailure: 'serverBodyOrFailure',
  })
