import {isVerdict, type Answer} from '@/core/api/envelope'
import {asTyped} from '@/core/format/text'
import {sMemberId} from '@/core/member/cells'
import {readCell} from '@/core/state/cells'

import {getMyProductList} from '../list/myProductApi'
import {NO_FILTERS} from '../list/rules'
import {fetchDetailProduct, type SellerProductDetail} from './addProductApi'
import type {CompleteDraft} from './types'

// Looks for a product whose save got no answer. The server finds a product only by the id of one of
// its variations.

/**
 * Searches the store for the name of the draft's first variation, and returns the ids of the
 * variations found. Undefined if the server gave no usable answer.
 */
export async function fetchNamesakeIds({variations}: CompleteDraft) {
  const query = {
    ...NO_FILTERS,
    search: asTyped(variations[0]?.name),
    memberId: readCell(sMemberId),
  }
  const answer = await getMyProductList(query, 1)
  return isVerdict(answer) ? (answer.data ?? []).map(row => row.variation_id) : undefined
}

/**
 * Loads the products of these variations until `isMeant` accepts one. Returns a refusal if it
 * accepts none, and undefined if the server gave no usable answer.
 */
export async function fetchMatchingProduct(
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
