/*
 * Fits the shared promo logic to the buy-now order by giving it this checkout's cells, requests
 * and fee rule. The fee depends on both the promo and the payment methods, so `holdMethods` also
 * calls `followFee`, after storing the new list.
 */
import {readCell} from '@/core/state/cells'
import {featureFeeOf, firstMethod} from '@/shared/payment/rules'

import type {Turn} from '../editing/rowWriter'
import {createPromo} from '../promo/basketPromo'
import type {AppliedPromo} from '../promo/types'
import {applyPromocodeBuyNow, removePromocodeBuyNow} from './buyNowApi'
import {
  aCartProductBuyNow,
  aFeatureFeeBuyNow,
  aIsCancelOwedBuyNow,
  aPaymentListBuyNow,
  aSelectedPromoBuyNow,
} from './buyNowState'

/**
 * Read at each request, so the id is that of the line held then.
 */
const variationId = () => readCell(aCartProductBuyNow)?.product_variation_id ?? ''

export const buyNowPromo = createPromo({
  aPromo: aSelectedPromoBuyNow,
  aIsCancelOwed: aIsCancelOwedBuyNow,
  ask: code => applyPromocodeBuyNow(code, variationId()),
  cancel: () => removePromocodeBuyNow(variationId()),
  followFee,
})

type FeeSource = Pick<AppliedPromo, 'layanan_fee' | 'layanan_streak_fee'> | null | undefined

/** Sets the order's service fee: the promo's own, or else that of the first payment method. */
export function followFee(named: FeeSource, {set}: Turn) {
  // Only a missing `layanan_fee` falls back: a promo fee of 0 is kept.
  const source =
    named?.layanan_fee === undefined ? firstMethod(readCell(aPaymentListBuyNow)) : named
  // With neither a promo fee nor a payment method, the earlier fee stays.
  if (source) set(aFeatureFeeBuyNow, featureFeeOf(source))
}
