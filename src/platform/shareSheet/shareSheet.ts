import type {ShareSheet} from './contract'

export const shareSheet: ShareSheet = {
  async open(link) {
    try {
      await navigator.share(link)
      return true
    } catch (failure) {
      // An "AbortError" means that the member dismissed the sheet. After any other error, the
      // browser has no sheet to open.
      return failure instanceof DOMException && failure.name === 'AbortError'
    }
  },
}
