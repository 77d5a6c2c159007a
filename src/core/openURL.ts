import {urlOpener} from '@/platform/links/urlOpener'

import {showSnackbar} from './snackbar'

/**
 * Only these schemes are opened: URLs also come from other members, and in a browser, "javascript:"
 * would run a script.
 */
const KNOWN_SCHEME = /^(https?|mailto|tel|market|nuvexa):/i

/** Opens a URL outside the app. Shows a snackbar when that fails, and returns whether it opened. */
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
 * Allows every scheme, since each e-wallet has its own. Never pass a URL that a member has typed.
 */
export async function openPaymentLink(url: string, refusal = 'Tidak bisa membuka aplikasi') {
  const hasOpened = await urlOpener.tryOpen(url)
  if (!hasOpened) showSnackbar(refusal)
  return hasOpened
}
