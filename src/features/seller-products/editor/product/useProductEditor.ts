import {useEffect} from 'react'

import {useFetched} from '@/core/query/useFetched'
import {readCell, resetCell, setterForCurrentMember, writeCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'

import {
  aProductDraft,
  aProductPlacement,
  fetchBrand,
  fetchCategory,
  fetchGroup,
  fetchServer,
  fetchStoredProduct,
  fetchVariationName,
} from '../addProductState'
import {draftOf, EMPTY_DRAFT} from '../draft'
import type {Choice, Level} from '../types'

export type CatalogueLists = ReturnType<typeof useProductEditor>['lists']

/**
 * With a `variationId`, loads that variation's product into the form. `visit` is the route's key,
 * so each newly opened form loads it again.
 */
export function useProductEditor(variationId: string | undefined, visit: string) {
  const draft = useCellValue(aProductDraft)
  useOwnDraft()

  const stored = useFetched(variationId ? fetchStoredProduct(variationId, visit) : undefined)
  const product = stored.data
  useEffect(() => {
    // Only the first answer counts: a later one would undo the seller's edits.
    if (product) writeCell(aProductDraft, now => (now.productId ? now : draftOf(product)))
  }, [product])

  const lists = {
    category: useFetched(fetchCategory()),
    brand: useFetched(fetchBrand(draft.placement)),
    server: useFetched(fetchServer(draft.placement)),
    group: useFetched(fetchGroup(draft.placement)),
  }
  // Loaded early, so that the name picker in the variation form opens with its list.
  useFetched(fetchVariationName(draft.placement))

  useStoredChoice('brand', lists.brand.data, product?.brand_id)
  useStoredChoice('server', lists.server.data, draft.placement.brand && product?.server_id)
  useStoredChoice('group', lists.group.data, product?.group_id)

  return {draft, lists, stored}
}

/**
 * Starts with an empty draft. If another product form is open below this one, its draft is restored
 * on closing.
 */
function useOwnDraft() {
  // A layout effect would also run when a hidden screen reappears, and would empty the draft.
  useEffect(() => {
    const below = readCell(aProductDraft)
    const set = setterForCurrentMember()
    if (below !== EMPTY_DRAFT) resetCell(aProductDraft)
    return () => set(aProductDraft, below)
  }, [])
}

/** Puts the saved brand, game server or group into the form once its list has loaded. */
function useStoredChoice(level: Level, choices: Choice[] | undefined, storedId?: string) {
  const choice = choices?.find(({id}) => id === storedId)
  useEffect(() => {
    if (choice) writeCell(aProductPlacement, now => ({[level]: choice, ...now}))
  }, [level, choice])
}
