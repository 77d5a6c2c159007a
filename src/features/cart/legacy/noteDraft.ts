import {showSnackbar} from '@/core/snackbar'
import {memberCell, readCell, writeCell} from '@/core/state/cells'
import {needsNotes} from '@/shared/payment/rules'

import {setNote} from '../editing/cartEdits'
import {cartWriter} from '../editing/cartWriter'
import {sShownCart} from '../editing/shownCart'
import {LEGACY_CART} from '../state/designs'
import {linesOf} from '../state/rules'

const SHORTEST_NOTE = 5

type NoteDraft = {lineId: string; text: string}

export const aNoteDraft = memberCell<NoteDraft | null>('noteDraft', null)

function problemOf(text: string) {
  if (text === '') return 'Silakan lengkapi notes.'
  if (text.length < SHORTEST_NOTE) return 'Notes kurang dari 5 huruf'
}

const lineOf = (draft: NoteDraft | null) =>
  linesOf(readCell(sShownCart)).find(line => line.id === draft?.lineId)

/** Saves the typed note and closes its field. Returns false if the note is invalid. */
export function commitNoteDraft() {
  const draft = readCell(aNoteDraft)
  const line = lineOf(draft)

  if (draft && line) {
    const problem = needsNotes(line.product_category_name) && problemOf(draft.text)
    if (problem) {
      showSnackbar(problem)
      return false
    }
    const note = draft.text === '-' ? '' : draft.text
    if (note !== line.notes) setNote(LEGACY_CART, line.id, note)
  }
  writeCell(aNoteDraft, null)
  return true
}

/** Saves the typed note when the member leaves the cart. An invalid note is dropped. */
export function leaveNoteDraft() {
  const draft = readCell(aNoteDraft)
  const isUntouched = draft?.text === lineOf(draft)?.notes
  if (isUntouched || commitNoteDraft()) void cartWriter.flush()
  writeCell(aNoteDraft, null)
}
