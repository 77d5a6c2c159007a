import {agreed, failureMessage, outcomeOf, SHORT_FAILURE, type Answer} from '@/core/api/envelope'
import {showSnackbar} from '@/core/snackbar'
import {memberCell} from '@/core/state/cells'
import type {TaskStore} from '@/core/tasks/runTask'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'

import {reloadMyProducts} from '../list/myProductState'
import {fetchDetailProduct, postAddProduct, postUpdateProduct} from './addProductApi'
import {savingKey} from './addProductState'
import {isStored} from './draft'
import type {CompleteDraft} from './types'

const CHANGE_STORED = {status: true, message: 'Produk berhasil diubah'}
const CHANGE_UNKNOWN = `${SHORT_FAILURE} Perubahan produk belum dapat dipastikan.`

type SaveListener = {
  onSaved: (message?: string) => void
  /** The server may have stored the new product all the same. */
  onReplyLost: () => void
}

/** The product whose last change got no answer, and could not be looked at since. */
const aUnsureProductId = memberCell('unsureProductId', '')

/** A 500 is the server's own word that it failed. */
const isUnknown = (answer: Answer) => outcomeOf(answer) === 'unknown' && answer?.errorStatus !== 500

/** Whether the server has the product as this draft has it; nothing when it does not say. */
async function hasArrived(draft: CompleteDraft) {
  const stored = draft.variations.find(({id}) => id)
  const answer = await fetchDetailProduct(stored?.id ?? '')
  return agreed(answer) && answer.data ? isStored(draft, answer.data) : undefined
}

/** New pictures and codes must not be stored twice, so a change without an answer is looked for first. */
async function updateOnce({set, snapshot}: TaskStore, draft: CompleteDraft): Promise<Answer> {
  if (snapshot(aUnsureProductId) === draft.productId) {
    const isThere = await hasArrived(draft)
    if (isThere === undefined) return {status: false, message: CHANGE_UNKNOWN}
    if (isThere) return CHANGE_STORED
  }

  const answer = await postUpdateProduct(draft)
  set(aUnsureProductId, '')
  if (!isUnknown(answer)) return answer

  void reloadMyProducts()
  const isThere = await hasArrived(draft)
  if (isThere !== undefined) return isThere ? CHANGE_STORED : {status: false}
  set(aUnsureProductId, draft.productId ?? '')
  return {status: false, message: CHANGE_UNKNOWN}
}

const saveProductTask: ExclusiveTask<[CompleteDraft, SaveListener]> =
  cells =>
  async (draft, {onSaved, onReplyLost}) => {
    const answer = await (draft.productId ? updateOnce(cells, draft) : postAddProduct(draft))
    if (cells.hasMemberLeft()) return
    if (isUnknown(answer)) {
      void reloadMyProducts()
      onReplyLost()
    }
    if (!agreed(answer)) return showSnackbar(failureMessage(answer, SHORT_FAILURE))

    onSaved(answer.message)
    return true
  }

/** Takes the id of a stored product, or the visit in which a new one is made. */
export const DoSaveProduct = (idOrVisit: string) =>
  useExclusiveTask(savingKey(idOrVisit), saveProductTask, {leavesScreen: true})
