import {hashKey} from '@tanstack/react-query'

import {agreed, outcomeOf, SHORT_FAILURE, type Answer} from '@/core/api/envelope'
import {sendOnce} from '@/core/api/sendOnce'
import {isSameText} from '@/core/format/text'
import {memberCellFamily} from '@/core/state/families'
import type {TaskStore} from '@/core/tasks/runTask'

import {postAddProduct} from './addProductApi'
import {isInPlace} from './draft'
import {fetchMatchingProduct, fetchNamesakeIds} from './findProduct'
import {LEVELS, NOT_POSTED, type CompleteDraft} from './types'

const ADDED = {status: true, message: 'Produk berhasil ditambahkan'}
const LOOK_UP_FAILED = {status: false, message: `${SHORT_FAILURE} Produk belum dikirim.`}

type UnansweredProduct = {
  draft: CompleteDraft
  /** Ids of variations that existed before this product was sent. */
  before: string[]
}

/** New products that were sent without an answer, remembered so as not to add them twice. */
const afUnansweredProduct = memberCellFamily<string[], UnansweredProduct | null>(
  'unansweredProduct',
  null,
)

/**
 * The key for `afUnansweredProduct`. It contains the place in the catalogue: the same name
 * elsewhere is another product.
 */
const keyOf = ({name, variations, placement}: CompleteDraft) => [
  name,
  variations[0]?.name ?? '',
  ...LEVELS.map(level => placement[level].id),
]

/** Adds a product, but not twice: after a lost answer, looks for the product in the store. */
export async function addOnce(
  {set, reset, snapshot, hasMemberLeft}: TaskStore,
  draft: CompleteDraft,
  isOpen: () => boolean,
): Promise<Answer> {
  const aUnanswered = afUnansweredProduct(keyOf(draft))
  const unanswered = snapshot(aUnanswered)
  const before = unanswered?.before ?? (await fetchNamesakeIds(draft))
  // Another member may have signed in meanwhile, and the product would go into their store.
  if (hasMemberLeft()) return undefined
  // Without these ids, nobody could tell after a lost answer whether the product was added. So nothing
  // is sent.
  if (!before) return isOpen() ? LOOK_UP_FAILED : NOT_POSTED

  let sent = unanswered?.draft
  let isFound = false
  const answer = await sendOnce<unknown>({
    isUnanswered: unanswered !== null,
    async send() {
      if (!isOpen()) return NOT_POSTED
      sent = draft
      return postAddProduct(draft)
    },
    async find() {
      const found = await fetchAddedProduct(draft, before)
      if (!agreed(found)) return found
      isFound = true
      // Returns undefined if the form was changed after sending. The app then asks the seller to
      // check the saved product.
      return hashKey([sent]) === hashKey([draft]) ? ADDED : undefined
    },
  })

  if (isFound || agreed(answer)) reset(aUnanswered)
  else if (outcomeOf(answer) === 'unknown') set(aUnanswered, () => ({draft: sent ?? draft, before}))
  return answer
}

async function fetchAddedProduct(draft: CompleteDraft, before: string[]) {
  const namesakes = await fetchNamesakeIds(draft)
  const added = namesakes?.filter(id => !before.includes(id))
  return (
    added &&
    fetchMatchingProduct(added, one => isSameText(one.name, draft.name) && isInPlace(draft, one))
  )
}
