import {urlOpener} from '@/platform/links/urlOpener'

import {showSnackbar} from './snackbar'

/** Addresses come from other members too, and in a browser "javascript:" would be a script. */
const KNOWN_SCHEME = /^(https?|mailto|tel|market|nuvexa):/i

/** Opens an address outside the app, or says in a snackbar why not. Tells whether it opened. */
export async function openURL(url: string, refusal = `can't open ${url}`) {
  try {
    const canOpen = KNOWN_SCHEME.test(url) && (await urlOpener.canOpen(url))
    if (canOpen) await urlOpener.open(url)
    else showSnackbar(refusal)
    return canOpen
  } catch (failure) {
    showSnackbar(failure instanceof Error ? failure.message : refusal)
    return false
  }
}

/**
 * Opens a link that the server or a payment page hands out: an e-wallet's, with a scheme of its own,
 * or a web payment's. Never for what a member typed. Says so when it fails, and tells whether it opened.
 */
export async function openPaymentLink(url: string, refusal = 'Tidak bisa membuka aplikasi') {
  const hasOpened = await urlOpener.tryOpen(url)
  if (!hasOpened) showSnackbar(refusal)
  return hasOpened
}
