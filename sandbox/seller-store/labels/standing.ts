import type {Product, Store} from '../../catalogue/model.ts'
import {products} from '../../catalogue/seed/products.ts'
import type {State} from '../../state.ts'

export type Label = 'instant' | 'kilat'

/** The server's codes for a store's request. */
export const REQUEST = {none: '0', waiting: '1', granted: '3', rejected: '4', off: '5'} as const

export type Standing = {status: (typeof REQUEST)[keyof typeof REQUEST]; reason: string | null}

/** By store id. Filled when first read: go through `standingOf`. */
export const createLabelsState = () => new Map<string, Record<Label, Standing>>()

/** The record itself, to read or change. A store whose first goods carry a label was granted it. */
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
