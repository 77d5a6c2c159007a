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
  /** Whoever leaves the form while the server is still asked something wants nothing stored. */
  isOpen: () => boolean
  onSaved: (message?: string) => void
  /** The server may have stored the new product all the same. */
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

/** Takes the id of a stored product, or the visit in which a new one is made. */
export const DoSaveProduct = (idOrVisit: string) =>
  useExclusiveTask(savingKey(idOrVisit), saveProductTask, {leavesScreen: true})
