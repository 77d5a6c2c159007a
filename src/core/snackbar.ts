import {cell, writeCell} from './state/cells'

export const SNACKBAR_SHORT_MS = 2500
export const SNACKBAR_LONG_MS = 4000

export type SnackbarMessage = {id: number; text: string; durationMs: number}

/** The message at the foot of the screen. `SnackbarHost` draws it. */
export const aSnackbar = cell<SnackbarMessage | null>('@app/snackbar', null)

let lastId = 0
let hideTimer: ReturnType<typeof setTimeout> | undefined

/** Shows a short message in place of the one before. */
export function showSnackbar(text: string, durationMs = SNACKBAR_SHORT_MS) {
  clearTimeout(hideTimer)
  writeCell(aSnackbar, {id: ++lastId, text, durationMs})
  hideTimer = setTimeout(hideSnackbar, durationMs)
}

export function hideSnackbar() {
  clearTimeout(hideTimer)
  writeCell(aSnackbar, null)
}
