/*
 * Reads and writes for the product editor: the choices for placing a product in the catalogue, the
 * stored product, and the requests that add or change one. Answers are checked against shapes
 * here, and `draft.ts` turns a stored product into the draft that the form edits. On the way back,
 * `productRequest` turns the draft into form fields. Nothing here guards against sending twice;
 * `addOnce` and `changeOnce` do that around the two post functions.
 */
import {apiClient} from '@/core/api/clients'
import {
  MP_BRAND_LIST,
  MP_CATEGORY,
  MP_GROUP_LIST,
  MP_PRODUCT_ADD,
  MP_PRODUCT_UPDATE,
  MP_SERVER_LIST,
  STORE_PRODUCT_DETAIL,
  STORE_VARIATION_PRODUCT,
} from '@/core/api/endpoints'
import type {FormFields, PlainFields} from '@/core/api/requestParts'
import {send} from '@/core/api/send'
import {each, flag, id, list, record, text, type Shape, type Shaped} from '@/core/api/shape'

import {addFields, updateFields} from './productRequest'
import type {Choice, CompleteDraft} from './types'

const choiceShape: Shape<Choice> = record({id, name: text})

const brandShape = record({brand_id: id, brand_name: text})
/**
 * Brands arrive under other field names than the other choices. A brand {brand_id: '7',
 * brand_name: 'A'} becomes {id: '7', name: 'A'}, so the editor can treat all levels alike. If the
 * brand can't be read, the failed result is passed on.
 */
const brandChoiceShape: Shape<Choice> = {
  read(sent, misfits) {
    const brand = brandShape.read(sent, misfits)
    return brand && {id: brand.brand_id, name: brand.brand_name}
  },
}

/**
 * Price and stock stay texts, and `draft.ts` converts them with `Number` when it compares them.
 * The two statuses are texts as well, where 'Aktif' means on.
 */
const storedVariationShape = record({
  variation_id: id,
  ...each(text, 'variation_name', 'variation_price', 'variation_stock'),
  ...each(text, 'variation_instant_status', 'variation_tenmin_status'),
  variation_code: list(id),
  is_kilat_status_updatable: flag,
  product_image: list(record({image_id: id, image_url: text})),
})
export type StoredVariation = Shaped<typeof storedVariationShape>

/**
 * Only the category comes with its name. `isInPlace` builds the keys `category_id`, `brand_id` and
 * so on from the level names, so these fields can't be renamed on their own.
 */
const storedProductShape = record({
  id,
  ...each(text, 'name', 'description', 'category_id', 'category_name'),
  ...each(text, 'brand_id', 'server_id', 'group_id'),
  // No fallback to an empty list: if the variations did not arrive, saving the product would delete
  // them all.
  data_variant: {read: list(storedVariationShape).read},
})
export type SellerProductDetail = Shaped<typeof storedProductShape>

const getChoices = (path: string, query?: PlainFields, shape = choiceShape) =>
  send(apiClient, {path, query, expects: list(shape)})

export const getCategoryAddProduct = () => getChoices(MP_CATEGORY)

export const getBrandAddProduct = (categoryid?: string) =>
  getChoices(MP_BRAND_LIST, {categoryid}, brandChoiceShape)

export const getServerAddProduct = (brandid?: string) => getChoices(MP_SERVER_LIST, {brandid})

export const getGroupAddProduct = (categoryid?: string, brandid?: string) =>
  getChoices(MP_GROUP_LIST, {categoryid, brandid})

export const getVariationNameAddProduct = (groupid?: string) =>
  getChoices(STORE_VARIATION_PRODUCT, {groupid})

/** The whole product that this variation belongs to. */
export const fetchDetailProduct = (variationId: string) =>
  send(apiClient, {
    path: STORE_PRODUCT_DETAIL,
    query: {id: variationId},
    expects: storedProductShape,
    onFailure: 'outcome',
  })

/** A 500 means here that the product was certainly not saved, so it counts as a refusal. */
async function postProduct(path: string, form: FormFields) {
  const answer = await send(apiClient, {path, form, onFailure: 'outcome'})
  // With `isUncertain` false, the callers don't remember the product as unanswered. Other answers,
  // and a missing one, pass through unchanged.
  return answer?.errorStatus === 500 ? {...answer, isUncertain: false} : answer
}

export const postAddProduct = (draft: CompleteDraft) =>
  postProduct(MP_PRODUCT_ADD, addFields(draft))

/**
 * Expects a draft already merged with the newest stored product, as `changeOnce` does. Older
 * values would overwrite changes made elsewhere.
 */
export const postUpdateProduct = (draft: CompleteDraft) =>
  postProduct(MP_PRODUCT_UPDATE, updateFields(draft))
