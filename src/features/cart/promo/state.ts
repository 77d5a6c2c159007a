import {agreed, failureMessage, outcomeOf, type ApiResponse} from '@/core/api/envelope'
import type {PagedListSource} from '@/core/query/usePagedList'
import {aSnackbar, showSnackbar, SNACKBAR_LONG_MS} from '@/core/snackbar'
import {derived, memberCell, readCell} from '@/core/state/cells'
import type {TaskStore} from '@/core/tasks/runTask'

import {cartWriter} from '../editing/cartWriter'
import {aCartLists} from '../state/cells'
import {generateProductId} from '../state/rules'
import {applyPromocode, getPromocodeList, removePromocode} from './api'
import {promoEnding, renewPromo} from './renewPromo'
import type {AppliedPromo, PromoCoupon} from './types'

/** The promo that the server has accepted for the cart. */
export const aFinalSelectedPromo = memberCell<AppliedPromo | null>('FinalSelectedPromo', null)

export const sAppliedPromo = derived(get => {
  const promo = get(aFinalSelectedPromo)
  return promo?.voucher_code ? promo : null
})

/** The discount of the applied promo. */
export const sCoupon = derived(get => get(aFinalSelectedPromo)?.voucher_money ?? 0)

/** Without asking the server, as for a promo that a payment has used up. Also while the session is refused. */
export const forgetPromo = ({set}: Pick<TaskStore, 'set'>) => set(aFinalSelectedPromo, () => null)

/** The server may still hold a promo that the screen no longer shows. */
const aIsCancelOwed = memberCell('isPromoCancelOwed', false)

/** A discount stays on screen only while the server is sure to grant it. */
function giveUpPromo(store: TaskStore) {
  forgetPromo(store)
  store.set(aIsCancelOwed, () => true)
}

async function cancelPromo(store: TaskStore): Promise<ApiResponse> {
  const answer = await removePromocode()
  if (outcomeOf(answer) === 'refused') return {status: false, message: answer?.message}
  if (!agreed(answer)) {
    // It is asked again before a checkout, so the member has what was wanted.
    giveUpPromo(store)
    return {status: true}
  }

  forgetPromo(store)
  store.reset(aIsCancelOwed)
  return {status: true}
}

/** The member pays more from now on. What has led to it may have been said a moment ago, and stays. */
export function tellPromoEnded(promo: AppliedPromo | null) {
  if (!promo?.voucher_code) return
  const news = promoEnding(promo)
  const earlier = readCell(aSnackbar)?.text
  showSnackbar(earlier ? `${earlier}\n${news}` : news, SNACKBAR_LONG_MS)
}

/** For a change that has the writer's turn and ends the promo, whatever the server answers. */
export async function endPromo(store: TaskStore) {
  tellPromoEnded(readCell(aFinalSelectedPromo))
  await dropPromo(store)
}

/** The same without a word, as for a promo that was used on the web. */
export function dropPromo(store: TaskStore) {
  giveUpPromo(store)
  return cancelPromo(store)
}

/** Just before the payment, which must not go on after a refusal. */
export const renewCartPromo = (turn: TaskStore) =>
  renewPromo(readCell(aFinalSelectedPromo), {
    ask: code => applyPromocode(code, generateProductId(readCell(aCartLists))),
    cancel: removePromocode,
    end: () => dropPromo(turn),
  })

/** The condition is asked when the turn has come, since a promo may be on its way. */
export const endPromoInTurn = (isDue = () => true) =>
  cartWriter.inTurn(async turn => {
    if (isDue()) await endPromo(turn)
    return true
  })

/** For a change of what is ticked: a promo holds only for the lines that were ticked when it was applied. */
export const endAppliedPromoInTurn = () => endPromoInTurn(() => readCell(sAppliedPromo) !== null)

/** Once more before a checkout. If it fails again, the member pays at most what is shown. */
export const repeatFailedCancel = () => endPromoInTurn(() => readCell(aIsCancelOwed))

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

export async function applyPromo(code: string) {
  await cartWriter.flush()
  return promoTurn(async store => {
    const answer = await applyPromocode(code, generateProductId(readCell(aCartLists)))
    const promo = agreed(answer) ? answer.data?.[0] : undefined
    if (!promo) {
      // The server may hold it all the same, in place of the one on screen and for nobody knows how much.
      if (outcomeOf(answer) !== 'refused') await endPromo(store)
      return {status: false, message: failureMessage(answer, '')}
    }

    store.set(aFinalSelectedPromo, promo)
    store.reset(aIsCancelOwed)
    return {status: true}
  })
}

export const fetchPromocodeList = (): PagedListSource<PromoCoupon> => ({
  key: ['fetchPromocodeList'],
  fetchPage: getPromocodeList,
})
