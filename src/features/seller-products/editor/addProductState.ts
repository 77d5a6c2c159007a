import type {FetchSource} from '@/core/query/useFetched'
import {cellField, memberCell, readCell} from '@/core/state/cells'
import {runsHaveEnded, sIsAnyRunning} from '@/core/tasks/runs'

import {GOODS_WRITES} from '../state'
import {
  fetchDetailProduct,
  getBrandAddProduct,
  getCategoryAddProduct,
  getGroupAddProduct,
  getServerAddProduct,
  getVariationNameAddProduct,
  type SellerProductDetail,
} from './addProductApi'
import {EMPTY_DRAFT} from './draft'
import type {Choice, Placement} from './types'

/**
 * The product that the editor's three screens work on. It is emptied when the product form closes.
 */
export const aProductDraft = memberCell('productDraft', EMPTY_DRAFT)
export const aProductPlacement = cellField(aProductDraft, 'placement')
export const aVariationDataAddProduct = cellField(aProductDraft, 'variations')

type Place = Partial<Placement>

const choices = (
  key: FetchSource<Choice[]>['key'],
  fetch: FetchSource<Choice[]>['fetch'],
): FetchSource<Choice[]> => ({key, fetch, failsOnRefusal: true})

export const fetchCategory = () => choices(['categoryAddProduct'], getCategoryAddProduct)

export const fetchBrand = ({category}: Place) =>
  choices(['brandAddProduct', category?.id], () => getBrandAddProduct(category?.id))

export const fetchServer = ({brand}: Place) =>
  choices(['serverAddProduct', brand?.id], () => getServerAddProduct(brand?.id))

export const fetchGroup = ({category, brand, server}: Place) =>
  server &&
  choices(['groupAddProduct', category?.id, brand?.id, server.id], () =>
    getGroupAddProduct(category?.id, brand?.id),
  )

export const fetchVariationName = ({group}: Place) =>
  choices(['variationNameAddProduct', group?.id], () => getVariationNameAddProduct(group?.id))

const SAVES = 'saveProduct'

/** Each product has its own key, so that one can be saved while another is still being uploaded. */
export const savingKey = (productId: string) => `${SAVES}/${productId}`

/** `visit` is the route's key, which differs for each opened form. */
export const fetchStoredProduct = (
  variationId: string,
  visit: string,
): FetchSource<SellerProductDetail> => ({
  key: ['detailProduct', variationId, visit],
  async fetch() {
    // Waits for running changes, such as a new price. Otherwise the form could load the old price,
    // and a save would restore it.
    await runsHaveEnded(GOODS_WRITES)
    const mayBeSaving = readCell(sIsAnyRunning(SAVES))
    const answer = await fetchDetailProduct(variationId)
    if (!mayBeSaving || !answer?.data) return answer

    await runsHaveEnded(savingKey(answer.data.id))
    return fetchDetailProduct(variationId)
  },
  endsWithPage: true,
})
