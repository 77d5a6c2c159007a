import {agreed, failureMessage, outcomeOf, SHORT_FAILURE, type Answer} from '@/core/api/envelope'
import {sendOnce} from '@/core/api/sendOnce'
import {showSnackbar} from '@/core/snackbar'
import {memberCell} from '@/core/state/cells'
import type {TaskStore} from '@/core/tasks/runTask'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'

import {reloadMyProducts} from '../list/myProductState'
import {postAddProduct, postUpdateProduct} from './addProductApi'
import {savingKey} from './addProductState'
import {haveSameCodes, isStored, withoutImagesOf} from './draft'
import {findChangedProduct, findNamesakes, findNewProduct} from './findProduct'
import type {CompleteDraft} from './types'

const ADDED = {status: true, message: 'Produk berhasil ditambahkan'}
const CHANGED = {status: true, message: 'Produk berhasil diubah'}
const CHANGE_UNKNOWN = `${SHORT_FAILURE} Perubahan produk mungkin sudah tersimpan.`

type SaveListener = {
  onSaved: (message?: string) => void
  /** The server may have stored the new product all the same. */
  onReplyLost: () => void
}

type LostSave = {
  draft: CompleteDraft
  /** The variations of the same name that were there before it, if the server could be asked. */
  before?: string[]
}

/** They outlive the form: whoever begins again must not store the same goods twice. */
const aLostSaves = memberCell<Record<string, LostSave | undefined>>('lostProductSaves', {})

const nameOf = ({productId, name, variations}: CompleteDraft) =>
  productId ?? `${name}/${variations[0]?.name}`

/** Goods and pictures must not be stored twice, so a save without an answer is looked for. */
async function saveOnce(
  {set, snapshot, hasMemberLeft}: TaskStore,
  draft: CompleteDraft,
): Promise<Answer> {
  const name = nameOf(draft)
  const isNew = !draft.productId
  const lost = snapshot(aLostSaves)[name]
  let before = lost ? lost.before : isNew ? await findNamesakes(draft) : undefined
  // It would go into the store of whoever has come since.
  if (hasMemberLeft()) return undefined
  let sent = lost?.draft ?? draft
  let unsent = draft

  const answer = await sendOnce<unknown>({
    wasLost: lost !== undefined,
    send() {
      sent = draft
      return isNew ? postAddProduct(draft) : postUpdateProduct(unsent)
    },
    async find() {
      const found = await (isNew ? findNewProduct(draft, before ?? []) : findChangedProduct(draft))
      if (!found?.data) return found
      // Whatever the server has made of its words, a new one of this name is the one that was sent.
      if (isNew && before && sent === draft) return ADDED
      if (isStored(draft, found.data) && haveSameCodes(draft, sent)) return isNew ? ADDED : CHANGED

      // It is an older one, or the form was changed since: the seller looks at it before adding more.
      if (isNew) {
        before = [...(before ?? []), ...found.data.data_variant.map(one => one.variation_id)]
        return undefined
      }
      if (isStored(sent, found.data)) unsent = withoutImagesOf(sent, draft)
      return {status: false}
    },
  })

  const isUnknown = outcomeOf(answer) === 'unknown'
  if (isUnknown) set(aLostSaves, others => ({...others, [name]: {draft: sent, before}}))
  else if (agreed(answer)) set(aLostSaves, others => ({...others, [name]: undefined}))
  return answer
}

const saveProductTask: ExclusiveTask<[CompleteDraft, SaveListener]> =
  cells =>
  async (draft, {onSaved, onReplyLost}) => {
    const answer = await saveOnce(cells, draft)
    if (cells.hasMemberLeft()) return
    if (agreed(answer)) {
      onSaved(answer.message)
      return true
    }

    const isUnknown = outcomeOf(answer) === 'unknown'
    if (isUnknown) {
      void reloadMyProducts()
      onReplyLost()
    }
    const words = isUnknown && draft.productId ? CHANGE_UNKNOWN : SHORT_FAILURE
    showSnackbar(failureMessage(answer, words))
  }

/** Takes the id of a stored product, or the visit in which a new one is made. */
export const DoSaveProduct = (idOrVisit: string) =>
  useExclusiveTask(savingKey(idOrVisit), saveProductTask, {leavesScreen: true})
