import {onOneLine} from '@/core/format/text'
import {showSnackbar} from '@/core/snackbar'
import {memberCell, readCell, writeCell} from '@/core/state/cells'
import {needsNotes} from '@/shared/payment/rules'

import {cartWriter} from '../editing/cartWriter'
import {forgetNote, saveNote, sUnsavedNotes} from '../editing/noteEdits'
import {sShownCart} from '../editing/shownCart'
import {LEGACY_CART} from '../state/designs'
import {isTicked, linesOf} from '../state/rules'
import type {CartProductRecord} from '../state/types'

const SHORTEST_NOTE = 5

type NoteDraft = {lineId: string; text: string}

/** The note that is being typed. */
export const aNoteDraft = memberCell<NoteDraft | null>('noteDraft', null)

/** The line's note for a field with a single line. */
export const editableNote = (line: CartProductRecord) => onOneLine(line.notes)

function problemOf(text: string) {
  if (text === '') return 'Silakan lengkapi notes.'
  if (text.length < SHORTEST_NOTE) return 'Notes kurang dari 5 huruf'
}

const lineOf = (draft: NoteDraft | null) =>
  linesOf(readCell(sShownCart)).find(line => line.id === draft?.lineId)

const keepSavedNote = (line: CartProductRecord) =>
  forgetNote(readCell(sUnsavedNotes).find(({lineId}) => lineId === line.id))

/** Saves the typed note and closes its field. Returns false if the note is invalid. */
export function commitNoteDraft() {
  const draft = readCell(aNoteDraft)
  const line = lineOf(draft)

  if (draft && line) {
    const note = draft.text === '-' ? '' : draft.text
    const isUntouched = note === editableNote(line)
    // A product that isn't ticked isn't being bought, so its note can wait.
    const mustBeValid = isTicked(line) || !isUntouched
    const problem = mustBeValid && needsNotes(line.product_category_name) && problemOf(draft.text)
    if (problem) {
      showSnackbar(problem)
      return false
    }
    if (isUntouched) keepSavedNote(line)
    else saveNote(LEGACY_CART, line, note)
  }
  writeCell(aNoteDraft, null)
  return true
}

/** Saves the typed note when the member leaves the cart. An invalid note is dropped. */
export function leaveNoteDraft() {
  const draft = readCell(aNoteDraft)
  // After an ended session, a write would delete the note that is kept for the member's return.
  if (!draft) return
  const line = lineOf(draft)
  // Not even an invalid note needs a message if the line has it already.
  if (line && draft.text === editableNote(line)) keepSavedNote(line)
  else if (commitNoteDraft()) void cartWriter.flush()
  writeCell(aNoteDraft, null)
}
