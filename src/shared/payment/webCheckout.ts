import {CORE_MARKET, HAND_OFF_KEY} from '@/core/environment'
import {openPaymentLink} from '@/core/openURL'
import {showSnackbar} from '@/core/snackbar'
import {sha256} from '@/platform/digest/sha256'

import {linesOfOpenStores, type StoreWith} from './checkoutRequest'
import {PAYMENT_FAILED} from './texts'

/** The order that waits on the server, as each of its lines names it. */
export type PendingTransaction = {
  transaction_id?: string
  transaction_date?: string
  transaction_signature?: string
}

export type HandOff = {
  kind: 'cart' | 'buyNow'
  transaction: PendingTransaction
  /** The subtotal, before any promo. */
  amount: string | number
}

/** What a cart keeps from press to press: each text is the first that one of its lines has had. */
export const keepTransaction = (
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

/** Nothing when a piece is missing. The pieces are the server's own, and go in unencoded. */
export async function webCheckoutUrl({kind, transaction, amount}: HandOff, key: string) {
  const {transaction_id: id, transaction_date: date, transaction_signature: signature} = transaction
  if (!key || !id || !date || !signature) return undefined

  const detail = await sha256([id, amount, key, date].join('-'))
  return `${CORE_MARKET}/checkoutmobile?product=${signature}&detail=${detail}&type=${kind}`
}

/** Leaves the payment to the web marketplace. Nothing changes in the app. */
export async function openWebCheckout(handOff: HandOff, failureText = PAYMENT_FAILED) {
  const url = await webCheckoutUrl(handOff, HAND_OFF_KEY).catch(() => undefined)
  if (url) await openPaymentLink(url)
  else showSnackbar(failureText)
}
