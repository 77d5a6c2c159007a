import {clipboard} from '@/platform/clipboard/clipboard'

import {showSnackbar} from './snackbar'

/** Puts a text on the clipboard and confirms it with the message, if any. Never rejects. */
export async function copy(text: string | null | undefined, message?: string, durationMs?: number) {
  if (!text) return

  try {
    await clipboard.setText(text)
    if (message) showSnackbar(message, durationMs)
  } catch {
    showSnackbar('Gagal menyalin')
  }
}
