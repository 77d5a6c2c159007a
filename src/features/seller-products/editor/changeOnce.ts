import {agreed, outcomeOf, SHORT_FAILURE, type Answer} from '@/core/api/envelope'
import {sendOnce} from '@/core/api/sendOnce'
import {memberCellFamily} from '@/core/state/families'
import type {TaskStore} from '@/core/tasks/runTask'

import {postUpdateProduct, type SellerProductDetail} from './addProductApi'
import {aProductDraft} from './addProductState'
import {
  afterLostAnswer,
  haveSameCodesAndImages,
  isStored,
  withNewestProduct,
  withoutImagesOf,
} from './draft'
import {fetchMatchingProduct, fetchNamesakeIds} from './findProduct'
import {NOT_POSTED, type CompleteDraft} from './types'

const CHANGED = {status: true, message: 'Produk berhasil diubah'}
const OUTDATED = {
  status: false,
  message: 'Produk ini sudah diubah atau dihapus di perangkat lain. Muat ulang daftar produkmu.',
}
const LOOK_UP_FAILED = {
  status: false,
  message: `${SHORT_FAILURE} Perubahan produk tidak terkirim kali ini.`,
}

/** Changes that were sent but got no answer, by product id. */
const afUnansweredChange = memberCellFamily<string, CompleteDraft | null>(
  'unansweredProductChange',
  null,
)

/**
 * Changes a saved product. After a lost answer, the retry doesn't upload the same pictures again.
 */
export async function changeOnce(
  {set, reset, snapshot, hasMemberLeft}: TaskStore,
  productId: string,
  typed: CompleteDraft,
  isOpen: () => boolean,
): Promise<Answer> {
  const aUnanswered = afUnansweredChange(productId)
  const unanswered = snapshot(aUnanswered)
  let draft = typed
  // If the seller has replaced all stored variations, there is no id to look up the product by.
  if (typed.variations.some(({id}) => id)) {
    const newest = await fetchChangedProduct(productId, typed)
    // Another member may have signed in meanwhile, and the change would be sent in their name.
    if (hasMemberLeft()) return undefined
    if (!newest?.data) {
      if (!isOpen()) return NOT_POSTED
      // The form's stored variations were all deleted elsewhere. Sending them would sell them again.
      if (newest) return OUTDATED
      // The form's older values would put sold goods on sale again, so nothing is sent.
      return LOOK_UP_FAILED
    }
    draft = withNewestProduct(newest.data, typed)
  }

  let sent = unanswered ?? typed
  let unsent = draft

  const answer = await sendOnce<unknown>({
    isUnanswered: unanswered !== null,
    async send() {
      if (!isOpen()) return NOT_POSTED
      sent = typed
      return postUpdateProduct(unsent)
    },
    async find() {
      const found = await fetchChangedProduct(productId, draft)
      if (!found?.data) return found
      if (isStored(typed, found.data) && haveSameCodesAndImages(typed, sent)) return CHANGED
      if (isStored(sent, found.data)) unsent = withoutImagesOf(sent, draft)
      return {status: false}
    },
  })

  if (agreed(answer)) reset(aUnanswered)
  else if (outcomeOf(answer) === 'unknown') {
    set(aUnanswered, () => sent)
    if (isOpen()) set(aProductDraft, afterLostAnswer)
  }
  return answer
}

/**
 * The server finds a product only by a variation's id. If the change has replaced all variations,
 * their new ids are looked up by name.
 */
async function fetchChangedProduct(productId: string, draft: CompleteDraft) {
  const isMeant = ({id}: SellerProductDetail) => id === productId
  const known = draft.variations.flatMap(({id}) => id ?? [])
  const answer = await fetchMatchingProduct(known, isMeant)
  if (outcomeOf(answer) !== 'refused') return answer

  const namesakes = await fetchNamesakeIds(draft)
  return namesakes && fetchMatchingProduct(namesakes, isMeant)
}
