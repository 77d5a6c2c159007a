import {agreed, type ApiResponse} from '@/core/api/envelope'
import type {PagedListSource} from '@/core/query/usePagedList'
import {derived, memberCell, readCell} from '@/core/state/cells'
import type {TaskStore} from '@/core/tasks/runTask'

import {cartWriter} from '../editing/cartWriter'
import {aCartLists, aCoupon} from '../state/cells'
import {generateProductId} from '../state/rules'
import {applyPromocode, getPromocodeList, removePromocode} from './api'
import type {AppliedPromo, PromoCoupon} from './types'

/** The promo that the server has accepted for the cart. Its discount is `aCoupon`. */
export const aFinalSelectedPromo = memberCell<AppliedPromo | null>('FinalSelectedPromo', null)

export const sAppliedPromo = derived(get => {
  const promo = get(aFinalSelectedPromo)
  return promo?.voucher_code ? promo : null
})

/** Without asking the server: for a promo that a payment has used up. */
export function forgetPromo({reset}: Pick<TaskStore, 'reset'>) {
  reset(aCoupon)
  reset(aFinalSelectedPromo)
}

/** For work that already has the writer's turn. */
export async function cancelPromo(store: TaskStore): Promise<ApiResponse> {
  const answer = await removePromocode()
  if (!agreed(answer)) return {status: false, message: answer?.message}
  forgetPromo(store)
  return {status: true}
}

/** Promo requests take their turn among the cart's changes, since the discount depends on those. */
async function promoTurn(request: (store: TaskStore) => Promise<ApiResponse>) {
  let outcome: ApiResponse = {status: false}
  await cartWriter.inTurn(async turn => {
    outcome = await request(turn)
    return true
  })
  return outcome
}

export const removePromo = () => promoTurn(cancelPromo)

/** For changes that end a promo in passing. A failure is not told: the promo stays on screen. */
export const cancelPromoInTurn = () => void removePromo()

export async function applyPromo(code: string) {
  await cartWriter.flush()
  return promoTurn(async ({set}) => {
    const answer = await applyPromocode(code, generateProductId(readCell(aCartLists)))
    const promo = agreed(answer) ? answer.data?.[0] : undefined
    if (!promo) return {status: false, message: answer?.message}

    set(aFinalSelectedPromo, promo)
    set(aCoupon, promo.voucher_money)
    return {status: true}
  })
}

export const fetchPromocodeList = (): PagedListSource<PromoCoupon> => ({
  key: ['fetchPromocodeList'],
  fetchPage: getPromocodeList,
})
