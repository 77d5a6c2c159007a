import {derived, readCell, writeCell} from '@/core/state/cells'

import {aSentNotes, type SentNote} from '../state/cells'
import type {CartDesign} from '../state/designs'
import {linesOf, onlyOpenStores, tickedLines, unsavedNotes} from '../state/rules'
import type {CartProductRecord} from '../state/types'
import {setNote} from './cartEdits'
import {sShownCart} from './shownCart'

/**
 * Notes that the member has typed, but that the server hasn't saved. The cart shows them in place of
 * the saved ones.
 */
export const sUnsavedNotes = derived(get =>
  unsavedNotes(get(aSentNotes), linesOf(onlyOpenStores(get(sShownCart)))),
)

/**
 * Saves `text` as the line's note. `shownNote` is the note that the line had when the member began
 * to edit it.
 */
export function saveNote(
  design: CartDesign,
  {id: lineId, notes: shownNote}: CartProductRecord,
  text: string,
) {
  writeCell(aSentNotes, notes => {
    const earlier = notes.find(note => note.lineId === lineId)
    const replaces = [...(earlier?.replaces ?? []), shownNote]
    return [...notes.filter(note => note !== earlier), {lineId, text, replaces}]
  })
  setNote(design, lineId, text)
}

/** The unsaved notes of ticked lines. While there are any, nothing can be bought. */
export const sNotesToResend = derived(get => {
  const ticked = tickedLines(get(sShownCart)).map(line => line.id)
  return get(sUnsavedNotes).filter(({lineId}) => ticked.includes(lineId))
})

export const resendNotes = (design: CartDesign) =>
  readCell(sNotesToResend).forEach(({lineId, text}) => setNote(design, lineId, text))

export const forgetNote = (forgotten?: SentNote) =>
  writeCell(aSentNotes, notes => notes.filter(note => note !== forgotten))
