import {apiClient} from '@/core/api/clients'
import {MP_WISHLIST, MP_WISHLIST_ADD, MP_WISHLIST_DELETE} from '@/core/api/endpoints'
import {
  agreed,
  asList,
  failureMessage,
  outcomeOf,
  type Answer,
  type ApiResponse,
} from '@/core/api/envelope'
import {send, type ApiRequest} from '@/core/api/send'
import {each, flag, id, list, record, text, type Shaped} from '@/core/api/shape'

const wishlistShape = record({
  /** Requests identify a product in the wishlist by this field, not by its `id`. */
  variation_id: id,
  ...each(text, 'variation_name', 'variation_slug', 'brand_name', 'store_id', 'stock_text'),
  product_image: list(text),
  /** Prices have thousands separators; the percentage is a decimal text. */
  ...each(text, 'variation_price_text', 'master_price_text', 'master_percentage'),
  /** Only the boolean `true` gives the Instant or Proses Kilat label, not 1 or "1". */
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

/** The new wishlist in the answer to a change. Undefined after a refusal, even one with a list. */
export const changedWishlist = (answer: Answer<WishlistRecord[]>): WishlistAnswer | undefined =>
  answer?.status && answer.data ? {...answer, data: answer.data} : undefined

export const getWishlist = async (token: string) =>
  asList(await sendForWishlist({path: MP_WISHLIST, token}))

type Change = ApiRequest & {token: string}

/** Sends a change. `hasCome` tells whether a wishlist shows the change. */
async function changeWishlist(change: Change, hasCome: (entries: WishlistRecord[]) => boolean) {
  const answer = await sendForWishlist({...change, onFailure: 'outcome'})
  const isMade = agreed(answer) && answer.data && hasCome(answer.data)
  // If a change empties the wishlist, the server answers with a refusal and an empty list. Only a
  // refusal without a list proves that nothing changed.
  const isRefused = outcomeOf(answer) === 'refused' && !answer?.data
  if (isMade || isRefused) return answer

  const now = await sendForWishlist({path: MP_WISHLIST, token: change.token})
  if (now?.data && hasCome(now.data)) return asList(now)
  return answer && {...answer, status: false, message: failureMessage(answer, '')}
}

export const holds = (entries: WishlistChoice[], variationId: string) =>
  entries.some(entry => entry.variation_id === variationId)

export const postAddToWishlist = (token: string, id: string, qty: string) =>
  changeWishlist(
    {path: MP_WISHLIST_ADD, form: {id, qty}, token, refusesByEmptyList: true},
    entries => holds(entries, id),
  )

/** Removes a variation. Returns the changed wishlist, or undefined if that has failed. */
export const removeAddToWishlist = async (token: string, id: string) =>
  changedWishlist(
    await changeWishlist({path: MP_WISHLIST_DELETE, form: {id}, token}, list => !holds(list, id)),
  )

export async function multipleRemoveWishlist(token: string, entries: WishlistChoice[]) {
  let answer: WishlistAnswer | undefined
  for (const entry of entries) {
    answer = await removeAddToWishlist(token, entry.variation_id)
    if (!answer) break
  }
  return answer
}
