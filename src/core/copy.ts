import {clipboard} from '@/platform/clipboard/clipboard'

import {showSnackbar} from './snackbar'

type Text = string | null | undefined

/**
 * Puts a text on the clipboard and confirms it with the message, if any. Without a text, it does
 * nothing. Never rejects.
 *
 * Call it right when the member presses, since Safari refuses to copy later. If the text is not
 * known by then, pass a promise, which must not reject.
 */
export async function copy(text: Text | Promise<Text>, message?: string, durationMs?: number) {
  if (!text) return

  try {
    await clipboard.setText(typeof text === 'string' ? text : text.then(required))
    if (message) showSnackbar(message, durationMs)
  } catch {
    if (await text) showSnackbar('Gagal menyalin')
  }
}

function required(text: Text) {
  if (!text) throw new Error('There is nothing to copy')
  return text
}
