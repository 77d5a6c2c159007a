import type {ShareSheet} from './contract'

export const shareSheet: ShareSheet = {
  async open(link) {
    try {
      await navigator.share(link)
      return true
    } catch (failure) {
      // An "AbortError" means that the member dismissed the sheet, so the sheet did open. Any other
      // error means that the browser could not open one.
      return failure instanceof DOMException && failure.name === 'AbortError'
    }
  },
}
