import type {Clipboard} from './contract'

/**
 * Copies without the clipboard API, which browsers refuse to a page without HTTPS or permission.
 */
function copyBySelection(text: string) {
  const field = document.createElement('textarea')
  field.value = text
  field.style.cssText = 'position:fixed;opacity:0'
  // An open sheet takes the focus away from everything outside it, so the field goes into the
  // sheet.
  const holder = document.activeElement?.closest('[aria-modal]') ?? document.body
  holder.append(field)
  field.select()
  const isCopied = document.execCommand('copy')
  field.remove()
  if (!isCopied) throw new Error('The browser refused to copy')
}

function writeLater(text: Promise<string>) {
  const content = text.then(known => new Blob([known], {type: 'text/plain'}))
  // A browser that refuses to copy ignores the promise, and would report its rejection.
  content.catch(() => {})
  return navigator.clipboard.write([new ClipboardItem({'text/plain': content})])
}

export const clipboard: Clipboard = {
  async setText(text) {
    try {
      if (typeof text === 'string') await navigator.clipboard.writeText(text)
      else await writeLater(text)
    } catch {
      copyBySelection(await text)
    }
  },
}
