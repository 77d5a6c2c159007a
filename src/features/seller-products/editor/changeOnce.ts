import {agreed, outcomeOf, type Answer} from '@/core/api/envelope'
import {sendOnce} from '@/core/api/sendOnce'
import {memberCellFamily} from '@/core/state/families'
import type {TaskStore} from '@/core/tasks/runTask'

import {fetchDetailProduct, postUpdateProduct, type SellerProductDetail} from './addProductApi'
import {haveSameCodesAndImages, isStored, withoutImagesOf, withStockOf} from './draft'
import {findAmong, findNamesakes} from './findProduct'
import {NOT_POSTED, type CompleteDraft} from './types'

const CHANGED = {status: true, message: 'Produk berhasil diubah'}

/** A change without an answer, by its product's id. It outlives the form. */
const afUnansweredChange = memberCellFamily<string, CompleteDraft | null>(
  'unansweredProductChange',
  null,
)

/** A change waits no longer than this for the look at what has been sold meanwhile. */
const LOOK_LIMIT_MS = 5000

/** Changes a stored product. After a lost answer its new pictures must not be stored twice. */
export async function changeOnce(
  {set, reset, snapshot, hasMemberLeft}: TaskStore,
  productId: string,
  typed: CompleteDraft,
  isOpen: () => boolean,
): Promise<Answer> {
  const draft = await withNewestStock(typed)
  // It would go into the store of whoever has come since.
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
      const found = await findChanged(productId, draft)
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

/** None of the draft's variations may be known by an id: the change may replace them all. */
async function findChanged(productId: string, draft: CompleteDraft) {
  const isMeant = ({id}: SellerProductDetail) => id === productId
  const known = draft.variations.flatMap(({id}) => id ?? [])
  const answer = await findAmong(known, isMeant)
  if (outcomeOf(answer) !== 'refused') return answer

  const namesakes = await findNamesakes(draft)
  return namesakes && findAmong(namesakes, isMeant)
}
