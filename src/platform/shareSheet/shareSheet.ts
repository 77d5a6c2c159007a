import type {ShareSheet} from './contract'

export const shareSheet: ShareSheet = {
  async open(link) {
    try {
      await navigator.share(link)
      return true
    } catch (failure) {
      // An "AbortError" means that the sheet opened, and the member dismissed it.
      return failure instanceof DOMException && failure.name === 'AbortError'
    }
  },
}
