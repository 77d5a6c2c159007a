import {agreed, failureMessage, outcomeOf, SHORT_FAILURE} from '@/core/api/envelope'
import {showSnackbar} from '@/core/snackbar'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'

import {reloadMyProducts} from '../list/myProductState'
import {addOnce} from './addOnce'
import {savingKey} from './addProductState'
import {changeOnce} from './changeOnce'
import {NOT_POSTED, type CompleteDraft} from './types'

const CHANGE_UNKNOWN = `${SHORT_FAILURE} Perubahan produk mungkin sudah tersimpan.`

type SaveListener = {
  /**
   * Asked just before the product is sent. If the seller has left the form by then, nothing is
   * sent.
   */
  isOpen: () => boolean
  onSaved: (message?: string) => void
  /** No answer came, so the server may have saved the product. */
  onUnanswered: () => void
}

const saveProductTask: ExclusiveTask<[CompleteDraft, SaveListener]> =
  cells =>
  async (draft, {isOpen, onSaved, onUnanswered}) => {
    const {productId} = draft
    const answer = await (productId
      ? changeOnce(cells, productId, draft, isOpen)
      : addOnce(cells, draft, isOpen))
    if (cells.hasMemberLeft() || answer === NOT_POSTED) return
    if (agreed(answer)) {
      onSaved(answer.message)
      return true
    }

    const isUnknown = outcomeOf(answer) === 'unknown'
    if (isUnknown) {
      void reloadMyProducts()
      onUnanswered()
    }
    const words = isUnknown && productId ? CHANGE_UNKNOWN : SHORT_FAILURE
    showSnackbar(failureMessage(answer, words))
  }

/** Pass the product's id or, for a new product, the route key of its form. */
export const DoSaveProduct = (idOrVisit: string) =>
  useExclusiveTask(savingKey(idOrVisit), saveProductTask, {leavesScreen: true})
