import {CORE_MARKET, HAND_OFF_KEY} from '@/core/environment'
import {openPaymentLink} from '@/core/openURL'
import {showSnackbar} from '@/core/snackbar'
import {sha256} from '@/platform/digest/sha256'

import {linesOfOpenStores, type StoreWith} from './checkoutRequest'
import {PAYMENT_FAILED} from './texts'

/** Identifies an unpaid order on the server. */
export type PendingTransaction = {
  transaction_id?: string
  transaction_date?: string
  transaction_signature?: string
}

/** An order that is passed on to the web checkout. */
export type HandOff = {
  kind: 'cart' | 'buyNow'
  transaction: PendingTransaction
  /** The subtotal, before any promo. */
  amount: string | number
}

/**
 * Takes the missing fields of `kept` from the cart's lines. `kept` is the transaction that an
 * earlier press on the checkout button began, if any.
 */
export const completeTransaction = (
  kept: PendingTransaction,
  stores: StoreWith<PendingTransaction>[],
) =>
  linesOfOpenStores(stores).reduce(
    (known, line) => ({
      transaction_id: known.transaction_id || line.transaction_id,
      transaction_date: known.transaction_date || line.transaction_date,
      transaction_signature: known.transaction_signature || line.transaction_signature,
    }),
    kept,
  )

export async function webCheckoutUrl({kind, transaction, amount}: HandOff, key: string) {
  const {transaction_id: id, transaction_date: date, transaction_signature: signature} = transaction
  if (!key || !id || !date || !signature) return undefined

  const detail = await sha256([id, amount, key, date].join('-'))
  // The web checkout expects the signature exactly as the server sent it, so don't encode it.
  return `${CORE_MARKET}/checkoutmobile?product=${signature}&detail=${detail}&type=${kind}`
}

/**
 * Opens the web marketplace for the payment. The app doesn't learn whether the payment succeeded.
 */
export async function openWebCheckout(handOff: HandOff, failureText = PAYMENT_FAILED) {
  const url = await webCheckoutUrl(handOff, HAND_OFF_KEY).catch(() => undefined)
  if (url) await openPaymentLink(url)
  else showSnackbar(failureText)
}
