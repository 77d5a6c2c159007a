import type {ShareSheet} from './contract'

export const shareSheet: ShareSheet = {
  async open(link) {
    try {
      await navigator.share(link)
      return true
    } catch (failure) {
      // An "AbortError" means that the member dismissed the sheet. Any other error means that there
      // is none: most desktop browsers have no sheet, and no browser opens one for a page without
      // HTTPS.
      return failure instanceof DOMException && failure.name === 'AbortError'
    }
  },
}
