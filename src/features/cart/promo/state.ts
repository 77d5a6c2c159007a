import type {PagedListSource} from '@/core/query/usePagedList'
import {derived, memberCell, readCell} from '@/core/state/cells'

import {cartWriter} from '../editing/cartWriter'
import {aCartLists} from '../state/cells'
import {generateProductId} from '../state/rules'
import {applyPromocode, getPromocodeList, removePromocode} from './api'
import {createPromo} from './basketPromo'
import type {AppliedPromo, PromoCoupon} from './types'

/** The promo that the server has accepted for the cart. */
export const aFinalSelectedPromo = memberCell<AppliedPromo | null>('FinalSelectedPromo', null)

export const sAppliedPromo = derived(get => {
  const promo = get(aFinalSelectedPromo)
  return promo?.voucher_code ? promo : null
})

/** The discount of the applied promo. */
export const sCoupon = derived(get => get(aFinalSelectedPromo)?.voucher_money ?? 0)

export const cartPromo = createPromo({
  aPromo: aFinalSelectedPromo,
  aIsCancelOwed: memberCell('isPromoCancelOwed', false),
  ask: code => applyPromocode(code, generateProductId(readCell(aCartLists))),
  cancel: removePromocode,
})

// `cartWriter` sends one request at a time. The functions below wait for their turn, while those of
// `cartPromo` must be called during a turn.

export async function applyPromo(code: string) {
  await cartWriter.flush()
  return cartWriter.askInTurn(turn => cartPromo.apply(code, turn))
}

export const removePromo = () => cartWriter.askInTurn(cartPromo.remove)
export const endPromoInTurn = () => cartWriter.askInTurn(cartPromo.end)

export const endAppliedPromoInTurn = () =>
  cartWriter.askInTurn(async turn => readCell(sAppliedPromo) && cartPromo.end(turn))

export const fetchPromocodeList = (): PagedListSource<PromoCoupon> => ({
  key: ['fetchPromocodeList'],
  fetchPage: getPromocodeList,
})
