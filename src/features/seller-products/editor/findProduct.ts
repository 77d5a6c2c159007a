import {outcomeOf, type Answer} from '@/core/api/envelope'
import {sMemberId} from '@/core/member/cells'
import {readCell} from '@/core/state/cells'

import {getMyProductList} from '../list/myProductApi'
import {NO_FILTERS} from '../list/rules'
import {fetchDetailProduct, type SellerProductDetail} from './addProductApi'
import type {CompleteDraft} from './types'

// After a lost answer: where is the product that was sent? The server knows a product only by the ids
// of its variations.

const firstNameIn = (draft: CompleteDraft) => draft.variations[0]?.name ?? ''

/** The store's variations with the name of the draft's first; nothing when no answer came. */
export async function findNamesakes(draft: CompleteDraft) {
  const query = {...NO_FILTERS, search: firstNameIn(draft), memberId: readCell(sMemberId)}
  const answer = await getMyProductList(query, 1)
  return answer && (answer.data ?? []).map(row => row.variation_id)
}

async function findAmong(
  variationIds: string[],
  isMeant: (product: SellerProductDetail) => boolean,
): Promise<Answer<SellerProductDetail>> {
  for (const id of variationIds) {
    const answer = await fetchDetailProduct(id)
    if (outcomeOf(answer) === 'unknown') return undefined
    if (answer?.data && isMeant(answer.data)) return answer
  }
  return {status: false}
}

/** None of the draft's variations may be known by an id: the change may replace them all. */
export async function findChangedProduct(draft: CompleteDraft) {
  const isMeant = ({id}: SellerProductDetail) => id === draft.productId
  const known = draft.variations.flatMap(({id}) => id ?? [])
  const answer = await findAmong(known, isMeant)
  if (outcomeOf(answer) !== 'refused') return answer

  const namesakes = await findNamesakes(draft)
  return namesakes && findAmong(namesakes, isMeant)
}

/** A product of the same name that was there `before` the first try is another one. */
export async function findNewProduct(draft: CompleteDraft, before: string[]) {
  const namesakes = await findNamesakes(draft)
  const added = namesakes?.filter(id => !before.includes(id))
  return added && findAmong(added, ({name}) => name === draft.name)
}
