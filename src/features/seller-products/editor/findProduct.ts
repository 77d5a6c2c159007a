import {isVerdict, type Answer} from '@/core/api/envelope'
import {asTyped} from '@/core/format/text'
import {sMemberId} from '@/core/member/cells'
import {readCell} from '@/core/state/cells'

import {getMyProductList} from '../list/myProductApi'
import {NO_FILTERS} from '../list/rules'
import {fetchDetailProduct, type SellerProductDetail} from './addProductApi'
import type {CompleteDraft} from './types'

// After a lost answer: where is the product that was sent? The server knows a product only by the ids
// of its variations.

/** The store's variations with the name of the draft's first; nothing when no answer came. */
export async function findNamesakes({variations}: CompleteDraft) {
  const query = {
    ...NO_FILTERS,
    search: asTyped(variations[0]?.name),
    memberId: readCell(sMemberId),
  }
  const answer = await getMyProductList(query, 1)
  return isVerdict(answer) ? (answer.data ?? []).map(row => row.variation_id) : undefined
}

/** The product of one of these variations, if it is the one that is meant. */
export async function findAmong(
  variationIds: string[],
  isMeant: (product: SellerProductDetail) => boolean,
): Promise<Answer<SellerProductDetail>> {
  for (const id of variationIds) {
    const answer = await fetchDetailProduct(id)
    if (!isVerdict(answer)) return undefined
    if (answer.data && isMeant(answer.data)) return answer
  }
  return {status: false}
}
