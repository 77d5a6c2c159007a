import {isVerdict, type Answer} from '@/core/api/envelope'
import {asTyped} from '@/core/format/text'
import {sMemberId} from '@/core/member/cells'
import {readCell} from '@/core/state/cells'

import {getMyProductList} from '../list/myProductApi'
import {NO_FILTERS} from '../list/rules'
import {fetchDetailProduct, type SellerProductDetail} from './addProductApi'
import type {CompleteDraft} from './types'

// Finds a product whose saving got no answer.

/**
 * Searches the store for the name of the draft's first variation. Returns the ids found, or
 * undefined after a failure.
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
 * Loads the product that `isMeant` accepts. Returns a refusal if none fits, and undefined if a
 * request fails.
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
