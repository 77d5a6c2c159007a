import {agreed, outcomeOf, type Answer} from '@/core/api/envelope'
import {sendOnce} from '@/core/api/sendOnce'
import {memberCellFamily} from '@/core/state/families'
import type {TaskStore} from '@/core/tasks/runTask'

import {fetchDetailProduct, postUpdateProduct, type SellerProductDetail} from './addProductApi'
import {haveSameCodesAndImages, isStored, withoutImagesOf, withStockOf} from './draft'
import {fetchMatchingProduct, fetchNamesakeIds} from './findProduct'
import {NOT_POSTED, type CompleteDraft} from './types'

const CHANGED = {status: true, message: 'Produk berhasil diubah'}

/**
 * By product id: the change whose save got no answer. It is kept when the form closes, so that the
 * next save first checks whether the server has saved that change.
 */
const afUnansweredChange = memberCellFamily<string, CompleteDraft | null>(
  'unansweredProductChange',
  null,
)

/**
 * How long a save waits for the newest stock. Goods may have been sold while the form was open, and
 * the save must not offer them again. After this time, the change is sent with the stock that the
 * form has.
 */
const LOOK_LIMIT_MS = 5000

/**
 * Changes a product that is saved on the server. After a lost answer, it first looks at what the
 * server has, so that no new picture is uploaded twice.
 */
export async function changeOnce(
  {set, reset, snapshot, hasMemberLeft}: TaskStore,
  productId: string,
  typed: CompleteDraft,
  isOpen: () => boolean,
): Promise<Answer> {
  const draft = await withNewestStock(typed)
  // Another member may have signed in meanwhile, and the change would be sent in their name.
  if (hasMemberLeft()) return undefined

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

async function withNewestStock(draft: CompleteDraft) {
  const known = draft.variations.find(({id}) => id)?.id
  const answer = known ? await fetchDetailProduct(known, LOOK_LIMIT_MS) : undefined
  return agreed(answer) && answer.data ? withStockOf(answer.data.data_variant, draft) : draft
}

/**
 * After a lost answer, loads the product to see whether the change was saved. It is looked up by
 * the ids of its variations. If the change has replaced all variations, the app doesn't know the
 * new ids yet, and looks the product up by its name.
 */
async function fetchChangedProduct(productId: string, draft: CompleteDraft) {
  const isMeant = ({id}: SellerProductDetail) => id === productId
  const known = draft.variations.flatMap(({id}) => id ?? [])
  const answer = await fetchMatchingProduct(known, isMeant)
  if (outcomeOf(answer) !== 'refused') return answer

  const namesakes = await fetchNamesakeIds(draft)
  return namesakes && fetchMatchingProduct(namesakes, isMeant)
}
