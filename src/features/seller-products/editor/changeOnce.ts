import {agreed, outcomeOf, type Answer} from '@/core/api/envelope'
import {sendOnce} from '@/core/api/sendOnce'
import {memberCellFamily} from '@/core/state/families'
import type {TaskStore} from '@/core/tasks/runTask'

import {postUpdateProduct, type SellerProductDetail} from './addProductApi'
import {haveSameCodesAndImages, isStored, withNewestGoods, withoutImagesOf} from './draft'
import {fetchMatchingProduct, fetchNamesakeIds} from './findProduct'
import {NOT_POSTED, type CompleteDraft} from './types'

const CHANGED = {status: true, message: 'Produk berhasil diubah'}
const OUTDATED = {
  status: false,
  message: 'Produk ini sudah diubah atau dihapus di perangkat lain. Muat ulang daftar produkmu.',
}

/** Changes that were sent but got no answer, by product id. */
const afUnansweredChange = memberCellFamily<string, CompleteDraft | null>(
  'unansweredProductChange',
  null,
)

/** How long a save waits for the newest values. After that, those in the form are sent. */
const LOOK_LIMIT_MS = 5000

/**
 * Changes a saved product. After a lost answer, the retry doesn't upload the same pictures again.
 */
export async function changeOnce(
  {set, reset, snapshot, hasMemberLeft}: TaskStore,
  productId: string,
  typed: CompleteDraft,
  isOpen: () => boolean,
): Promise<Answer> {
  const newest = await fetchNewest(productId, typed)
  // Another member may have signed in meanwhile, and the change would be sent in their name.
  if (hasMemberLeft()) return undefined
  // The form's stored variations were all deleted elsewhere. Sending them would sell them again.
  if (outcomeOf(newest) === 'refused') return isOpen() ? OUTDATED : NOT_POSTED
  const draft = newest?.data ? withNewestGoods(newest.data.data_variant, typed) : typed

  const aUnanswered = afUnansweredChange(productId)
  const unanswered = snapshot(aUnanswered)
  let sent = unanswered ?? draft
  let unsent = draft

  const answer = await sendOnce<unknown>({
    isUnanswered: unanswered !== null,
    async send() {
      if (!isOpen()) return NOT_POSTED
      sent = draft
      return postUpdateProduct(unsent)
    },
    async find() {
      const found = await fetchChangedProduct(productId, draft)
      if (!found?.data) return found
      if (isStored(draft, found.data) && haveSameCodesAndImages(draft, sent)) return CHANGED
      if (isStored(sent, found.data)) unsent = withoutImagesOf(sent, draft)
      return {status: false}
    },
  })

  if (agreed(answer)) reset(aUnanswered)
  else if (outcomeOf(answer) === 'unknown') set(aUnanswered, () => sent)
  return answer
}

/** Returns undefined after a failure, and when the seller has replaced all variations. */
const fetchNewest = async (productId: string, draft: CompleteDraft) =>
  draft.variations.some(({id}) => id)
    ? fetchChangedProduct(productId, draft, LOOK_LIMIT_MS)
    : undefined

/**
 * The server finds a product only by a variation's id. If the change has replaced all variations,
 * their new ids are looked up by name.
 */
async function fetchChangedProduct(productId: string, draft: CompleteDraft, timeoutMs?: number) {
  const isMeant = ({id}: SellerProductDetail) => id === productId
  const known = draft.variations.flatMap(({id}) => id ?? [])
  const answer = await fetchMatchingProduct(known, isMeant, timeoutMs)
  if (outcomeOf(answer) !== 'refused') return answer

  const namesakes = await fetchNamesakeIds(draft)
  return namesakes && fetchMatchingProduct(namesakes, isMeant)
}
