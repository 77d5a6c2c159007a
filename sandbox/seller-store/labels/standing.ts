import type {Product, Store} from '../../catalogue/model.ts'
import {products} from '../../catalogue/seed/products.ts'
import type {State} from '../../state.ts'

export type Label = 'instant' | 'kilat'

/**
 * Stores ask the marketplace for the label Instant or Kilat. These are the server's codes for what
 * has become of such a request.
 */
export const REQUEST = {none: '0', waiting: '1', granted: '3', rejected: '4', off: '5'} as const

/** A store's request for a label, with the reason if it was rejected. */
export type Standing = {status: (typeof REQUEST)[keyof typeof REQUEST]; reason: string | null}

/** By store id. Read it with `standingOf`, which creates missing entries. */
export const createLabelsState = () => new Map<string, Record<Label, Standing>>()

/**
 * A store's request for this label, as it is kept in the state, so callers may change it. At first,
 * the label is granted to the stores that have seeded products with it.
 */
export function standingOf(state: State, store: Pick<Store, 'id'>, label: Label) {
  const atFirst = (carries: (product: Product) => boolean): Standing => {
    const isGranted = products.some(product => product.storeId === store.id && carries(product))
    return {status: isGranted ? REQUEST.granted : REQUEST.none, reason: null}
  }
  const standings = state.labels.get(store.id) ?? {
    instant: atFirst(product => product.isInstant),
    kilat: atFirst(product => product.isKilat),
  }
  state.labels.set(store.id, standings)
  return standings[label]
}
