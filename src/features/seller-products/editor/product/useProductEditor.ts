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
 * One run of the editor: an empty draft while the form is open, the catalogue's lists for what is
 * chosen in it, and with `variationId` the stored product to fill it from.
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
  // Asked for here, so that a variation's name picker opens filled.
  useFetched(fetchVariationName(draft.placement))

  useStoredChoice('brand', lists.brand.data, product?.brand_id)
  useStoredChoice('server', lists.server.data, draft.placement.brand && product?.server_id)
  useStoredChoice('group', lists.group.data, product?.group_id)

  return {draft, lists, stored}
}

/** A form that opens on top of another gives that one's draft back when it closes. */
function useOwnDraft() {
  // No layout effect: those run again when the form has rested during a refused session.
  useEffect(() => {
    const below = readCell(aProductDraft)
    const set = setterForCurrentMember()
    if (below !== EMPTY_DRAFT) resetCell(aProductDraft)
    return () => set(aProductDraft, below)
  }, [])
}

/** A stored product has only the id of this level: the name is in the level's list. */
function useStoredChoice(level: Level, choices: Choice[] | undefined, storedId?: string) {
  const choice = choices?.find(({id}) => id === storedId)
  useEffect(() => {
    if (choice) writeCell(aProductPlacement, now => ({[level]: choice, ...now}))
  }, [level, choice])
}
