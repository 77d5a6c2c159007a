import type {ShareSheet} from './contract'

export const shareSheet: ShareSheet = {
  async open(link) {
    try {
      await navigator.share(link)
      return true
    } catch (failure) {
      // Most desktop browsers have no sheet, and none has one on a page served without HTTPS.
      return failure instanceof DOMException && failure.name === 'AbortError'
    }
  },
}
