import {apiClient} from '@/core/api/clients'
import {MP_WISHLIST, MP_WISHLIST_ADD, MP_WISHLIST_DELETE} from '@/core/api/endpoints'
import {agreed, asList, outcomeOf, type Answer, type ApiResponse} from '@/core/api/envelope'
import {send, type ApiRequest} from '@/core/api/send'
import {each, flag, id, list, record, text, type Shaped} from '@/core/api/shape'

const wishlistShape = record({
  /** Requests identify a product in the wishlist by this field, not by its `id`. */
  variation_id: id,
  ...each(text, 'variation_name', 'variation_slug', 'brand_name', 'store_id', 'stock_text'),
  product_image: list(text),
  /** Prices have thousands separators; the percentage is a decimal text. */
  ...each(text, 'variation_price_text', 'master_price_text', 'master_percentage'),
  /** Only `true` means that the product has the Instant or the Proses Kilat label. */
  ...each(flag, 'variation_instant_status', 'variation_kilat_status'),
})

export type WishlistRecord = Shaped<typeof wishlistShape>
export type WishlistChoice = Pick<WishlistRecord, 'variation_id'>

/**
 * The server answers every wishlist request with the whole list, even a request that changes it.
 */
export type WishlistAnswer = ApiResponse & {data: WishlistRecord[]}

const sendForWishlist = (request: ApiRequest) =>
  send(apiClient, {...request, expects: list(wishlistShape)})

/**
 * Returns the answer if it contains the changed wishlist. A refusal doesn't count, since it may
 * bring an empty list too.
 */
export const changedWishlist = (answer: Answer<WishlistRecord[]>): WishlistAnswer | undefined =>
  answer?.status && answer.data ? {...answer, data: answer.data} : undefined

export const getWishlist = async (token: string) =>
  asList(await sendForWishlist({path: MP_WISHLIST, token}))

type Change = ApiRequest & {token: string}

/**
 * Sends a change. After a doubtful answer, the wishlist is loaded, and the change counts only if
 * `hasCome` finds it there.
 */
async function changeWishlist(change: Change, hasCome: (entries: WishlistRecord[]) => boolean) {
  const answer = await sendForWishlist({...change, onFailure: 'outcome'})
  // A refusal with a list is doubtful: the server may refuse only because the wishlist is now empty.
  const isClear = agreed(answer) ? !answer.reason : outcomeOf(answer) === 'refused' && !answer?.data
  if (isClear) return answer

  const now = await sendForWishlist({path: MP_WISHLIST, token: change.token})
  return now?.data && hasCome(now.data) ? asList(now) : answer && {...answer, status: false}
}

export const holds = (entries: WishlistChoice[], variationId: string) =>
  entries.some(entry => entry.variation_id === variationId)

/** After a refusal, the answer holds the server's message. */
export const postAddToWishlist = (token: string, id: string, qty: string) =>
  changeWishlist(
    {path: MP_WISHLIST_ADD, form: {id, qty}, token, refusesByEmptyList: true},
    entries => holds(entries, id),
  )

/** Removes a variation from the wishlist. Returns undefined unless the server has done so. */
export const removeAddToWishlist = async (token: string, id: string) =>
  changedWishlist(
    await changeWishlist({path: MP_WISHLIST_DELETE, form: {id}, token}, list => !holds(list, id)),
  )

/**
 * Removes the chosen variations from the wishlist one after the other, and stops at the first
 * failure. Those that were removed before the failure stay removed.
 */
export async function multipleRemoveWishlist(token: string, entries: WishlistChoice[]) {
  let answer: WishlistAnswer | undefined
  for (const entry of entries) {
    answer = await removeAddToWishlist(token, entry.variation_id)
    if (!answer) break
  }
  return answer
}
