import {agreed, failureMessage, outcomeOf, SHORT_FAILURE} from '@/core/api/envelope'
import type {FetchSource} from '@/core/query/useFetched'
import {showSnackbar} from '@/core/snackbar'
import {cellField, memberCell} from '@/core/state/cells'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'

import {reloadMyProducts} from '../list/myProductState'
import {
  fetchDetailProduct,
  getBrandAddProduct,
  getCategoryAddProduct,
  getGroupAddProduct,
  getServerAddProduct,
  getVariationNameAddProduct,
  postAddProduct,
  postUpdateProduct,
  type SellerProductDetail,
} from './addProductApi'
import {EMPTY_DRAFT} from './draft'
import type {Choice, CompleteDraft, Placement} from './types'

/** What the editor's three screens work on. It lives as long as the product form is open. */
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

/** Kept under the visit too: an edit must never begin from what an earlier visit was told. */
export const fetchStoredProduct = (
  variationId: string,
  visit: string,
): FetchSource<SellerProductDetail> => ({
  key: ['detailProduct', variationId, visit],
  fetch: () => fetchDetailProduct(variationId),
  endsWithPage: true,
})

type SaveListener = {
  onSaved: (message?: string) => void
  /** The server may have stored the product all the same. */
  onReplyLost: () => void
}

const saveProductTask: ExclusiveTask<[CompleteDraft, SaveListener]> =
  ({hasMemberLeft}) =>
  async (draft, {onSaved, onReplyLost}) => {
    const answer = await (draft.productId ? postUpdateProduct(draft) : postAddProduct(draft))
    if (hasMemberLeft()) return
    // A 500 is the server's own word that it failed.
    if (outcomeOf(answer) === 'unknown' && answer?.errorStatus !== 500) {
      void reloadMyProducts()
      onReplyLost()
    }
    if (!agreed(answer)) return showSnackbar(failureMessage(answer, SHORT_FAILURE))

    onSaved(answer.message)
    return true
  }

export const DoSaveProduct = () =>
  useExclusiveTask('saveProduct', saveProductTask, {leavesScreen: true})
