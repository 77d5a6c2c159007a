import type {Clipboard} from './contract'

/** The way that also works on a page served without HTTPS, or without the permission. */
function copyBySelection(text: string) {
  const field = document.createElement('textarea')
  field.value = text
  field.style.cssText = 'position:fixed;opacity:0'
  // An open sheet takes the focus back from anything outside itself.
  const holder = document.activeElement?.closest('[aria-modal]') ?? document.body
  holder.append(field)
  field.select()
  const isCopied = document.execCommand('copy')
  field.remove()
  if (!isCopied) throw new Error('The browser refused to copy')
}

export const clipboard: Clipboard = {
  async setText(text) {
    try {
      await navigator.clipboard.writeText(text)
    } catch {
      copyBySelection(text)
    }
  },
}
