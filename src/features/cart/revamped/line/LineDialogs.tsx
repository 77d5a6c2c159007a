/*
 * Draws the one dialog that is open for a cart line: editing its note, reading its description or
 * confirming its deletion. The caller owns the open state and mounts this only while a dialog is
 * wanted. Saving and deleting both close the dialog first and then hand the work to the cart
 * edits, so the user doesn't wait in the dialog.
 */
import {ScrollView, StyleSheet} from 'react-native'

import {useCellValue} from '@/core/state/useCell'
import {HtmlView} from '@/ui/html/HtmlView'
import {ModalView} from '@/ui/modal/ModalView'
import {spacings} from '@/ui/theme/metrics'

import {NotesSheet} from '../../components/NotesSheet'
import {deleteLine} from '../../editing/deleteLines'
import {saveNote} from '../../editing/noteEdits'
import {REVAMPED_CART} from '../../state/designs'
import type {CartProductRecord} from '../../state/types'
import {DeleteConfirmation} from '../DeleteConfirmation'
import {sIsSavingNote} from '../state'

/**
 * The line is the record as it was when the dialog was opened; replacing it in the cart doesn't
 * update an open dialog.
 */
export type LineDialog = {kind: 'note' | 'description' | 'delete'; line: CartProductRecord}

type Props = {dialog: LineDialog; onClose: () => void}

export function LineDialogs({dialog: {kind, line}, onClose}: Props) {
  const isSavingNote = useCellValue(sIsSavingNote)

  function save(note: string) {
    onClose()
    saveNote(REVAMPED_CART, line, note)
  }

  function remove() {
    onClose()
    void deleteLine(REVAMPED_CART, line.id)
  }

  // Each kind returns its own dialog and there is no default, so a new kind needs a case here.
  switch (kind) {
    case 'note':
      return (
        <NotesSheet
          visible
          title="Tambahkan Catatan"
          note={line.notes}
          placeholder={line.productdetail_placeholder}
          isSaving={isSavingNote}
          onSave={save}
          onClose={onClose}
        />
      )
    case 'description':
      return (
        <ModalView
          visible
          separator
          headerText="Deskripsi Produk"
          headerType="fs16fw700White"
          onRequestClose={onClose}
        >
          <ScrollView contentContainerStyle={styles.description}>
            <HtmlView html={`<p>${line.product_description}</p>`} />
          </ScrollView>
        </ModalView>
      )
    case 'delete':
      return <DeleteConfirmation visible onConfirm={remove} onClose={onClose} />
  }
}

const styles = StyleSheet.create({
  description: {paddingVertical: spacings.space16, paddingHorizontal: spacings.space6},
})
