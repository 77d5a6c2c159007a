import {apiClient} from '@/core/api/clients'
import {MP_WISHLIST, MP_WISHLIST_ADD, MP_WISHLIST_DELETE} from '@/core/api/endpoints'
import {agreed, asList, outcomeOf, type Answer, type ApiResponse} from '@/core/api/envelope'
import {send, type ApiRequest} from '@/core/api/send'
import {each, flag, id, list, record, text, type Shaped} from '@/core/api/shape'

const wishlistShape = record({
  /** Everything is done by it, and nothing by the entry's own `id`. */
  variation_id: id,
  ...each(text, 'variation_name', 'variation_slug', 'brand_name', 'store_id', 'stock_text'),
  product_image: list(text),
  /** Prices have thousands separators; the percentage is a decimal text. */
  ...each(text, 'variation_price_text', 'master_price_text', 'master_percentage'),
  /** Only `true` gives the label. */
  ...each(flag, 'variation_instant_status', 'variation_kilat_status'),
})

export type WishlistRecord = Shaped<typeof wishlistShape>
export type WishlistChoice = Pick<WishlistRecord, 'variation_id'>

/** Reads and writes alike answer with the whole wishlist as it then stands. */
export type WishlistAnswer = ApiResponse & {data: WishlistRecord[]}

const sendForWishlist = (request: ApiRequest) =>
  send(apiClient, {...request, expects: list(wishlistShape)})

/** An answer with a list counts unless it says no: a refusal may carry an empty list too. */
export const changedWishlist = (answer: Answer<WishlistRecord[]>): WishlistAnswer | undefined =>
  answer?.status && answer.data ? {...answer, data: answer.data} : undefined

export const getWishlist = async (token: string) =>
  asList(await sendForWishlist({path: MP_WISHLIST, token}))

type Change = ApiRequest & {token: string}

/**
 * After a lost answer, the list itself tells whether it `hasCome` to what was asked for. So it does after a
 * no with a list, which may only say that nothing is left. A no without one tells nothing: the server may
 * be busy.
 */
async function changeWishlist(change: Change, hasCome: (entries: WishlistRecord[]) => boolean) {
  const answer = await sendForWishlist({...change, onFailure: 'outcome'})
  const isRefusedWithList = !agreed(answer) && answer?.data
  if (outcomeOf(answer) !== 'unknown' && !isRefusedWithList) return answer
  const now = await sendForWishlist({path: MP_WISHLIST, token: change.token})
  return now?.data && hasCome(now.data) ? asList(now) : answer
}

export const holds = (entries: WishlistChoice[], variationId: string) =>
  entries.some(entry => entry.variation_id === variationId)

/** A refusal comes with the server's words. */
export const postAddToWishlist = (token: string, id: string, qty: string) =>
  changeWishlist(
    {path: MP_WISHLIST_ADD, form: {id, qty}, token, refusesByEmptyList: true},
    entries => holds(entries, id),
  )

/** Nothing, unless the server removed it. */
export const removeAddToWishlist = async (token: string, id: string) =>
  changedWishlist(
    await changeWishlist({path: MP_WISHLIST_DELETE, form: {id}, token}, list => !holds(list, id)),
  )

/** One after the other, up to the first failure. What was removed before it stays removed. */
export async function multipleRemoveWishlist(token: string, entries: WishlistChoice[]) {
  let answer: WishlistAnswer | undefined
  for (const entry of entries) {
    answer = await removeAddToWishlist(token, entry.variation_id)
    if (!answer) break
  }
  return answer
}
