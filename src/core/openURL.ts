import {urlOpener} from '@/platform/urlOpener'

import {showSnackbar} from './snackbar'

/** Addresses come from other members too, and in a browser "javascript:" would be a script. */
const KNOWN_SCHEME = /^(https?|mailto|tel|market|nuvexa):/i

/** Opens an address outside the app, or says in a snackbar why not. Never fails. */
export async function openURL(url: string, refusal = `can't open ${url}`) {
  try {
    if (KNOWN_SCHEME.test(url) && (await urlOpener.canOpen(url))) await urlOpener.open(url)
    else showSnackbar(refusal)
  } catch (failure) {
    showSnackbar(failure instanceof Error ? failure.message : refusal)
  }
}
