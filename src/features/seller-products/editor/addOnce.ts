import {hashKey} from '@tanstack/react-query'

import {agreed, outcomeOf, type Answer} from '@/core/api/envelope'
import {sendOnce} from '@/core/api/sendOnce'
import {isSameText} from '@/core/format/text'
import {memberCellFamily} from '@/core/state/families'
import type {TaskStore} from '@/core/tasks/runTask'

import {postAddProduct} from './addProductApi'
import {isInPlace} from './draft'
import {findAmong, findNamesakes} from './findProduct'
import {LEVELS, NOT_POSTED, type CompleteDraft} from './types'

const ADDED = {status: true, message: 'Produk berhasil ditambahkan'}

type UnansweredProduct = {
  draft: CompleteDraft
  /** The variations of its name that were there before it, if the server could be asked. */
  before?: string[]
}

/** They outlive the form: whoever begins again must not store the same goods twice. */
const afUnansweredProduct = memberCellFamily<string[], UnansweredProduct | null>(
  'unansweredProduct',
  null,
)

/** The same names in another place of the catalogue are another product. */
const keyOf = ({name, variations, placement}: CompleteDraft) => [
  name,
  variations[0]?.name ?? '',
  ...LEVELS.map(level => placement[level].id),
]

/**
 * Adds a product. After a lost answer, the one of its names that is new since the first look is the one
 * that was sent. Without a first look nobody can know.
 */
export async function addOnce(
  {set, reset, snapshot, hasMemberLeft}: TaskStore,
  draft: CompleteDraft,
  isOpen: () => boolean,
): Promise<Answer> {
  const aUnanswered = afUnansweredProduct(keyOf(draft))
  const unanswered = snapshot(aUnanswered)
  const before = unanswered?.before ?? (await findNamesakes(draft))
  // It would go into the store of whoever has come since.
  if (hasMemberLeft()) return undefined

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
      const found = before ? await findAdded(draft, before) : {status: false}
      if (!agreed(found)) return found
      isFound = true
      // If the form was changed since, the seller looks at the stored one before adding another.
      return hashKey([sent]) === hashKey([draft]) ? ADDED : undefined
    },
  })

  if (isFound || agreed(answer)) reset(aUnanswered)
  else if (outcomeOf(answer) === 'unknown') set(aUnanswered, () => ({draft: sent ?? draft, before}))
  return answer
}

async function findAdded(draft: CompleteDraft, before: string[]) {
  const namesakes = await findNamesakes(draft)
  const added = namesakes?.filter(id => !before.includes(id))
  return added && findAmong(added, one => isSameText(one.name, draft.name) && isInPlace(draft, one))
}
