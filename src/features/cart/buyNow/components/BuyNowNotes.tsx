/*
 * Shows the note of one cart line as a pressable row and edits it in a sheet. A press opens the
 * sheet, the sheet hands the typed text to `save`, and `save` waits for `saveBuyNowNote` before it
 * decides whether to close. The row draws from the `line` prop alone, so a new note appears once
 * the parent passes a changed line.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {needsNotes} from '@/shared/payment/rules'
import {Pressable} from '@/ui/buttons/Pressable'
import {LockedFields} from '@/ui/form/LockedFields'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'

import {NotesSheet} from '../../components/NotesSheet'
import type {CartProductRecord} from '../../state/types'
import {saveBuyNowNote} from '../buyNowEdits'

/** The buyer's note for the seller. */
export function BuyNowNotes({line}: {line: CartProductRecord}) {
  const [isOpen, setOpen] = useState(false)
  const [isSaving, setSaving] = useState(false)

  async function save(note: string) {
    // A second press while the first save is still waiting would send the note twice.
    if (isSaving) return
    setSaving(true)
    // After a failure the sheet stays open, so that the typed text isn't lost.
    if (await saveBuyNowNote(note)) setOpen(false)
    // Reached after a failed answer too, so that the fields unlock and the member can try again.
    setSaving(false)
  }

  // An empty note counts as none: the row then shows the placeholder in the other text style, and
  // adds "(wajib)" if `needsNotes` holds for the category.
  return (
    <LockedFields when={isSaving}>
      <Pressable testID="buyNowNotesTI" onPress={() => setOpen(true)} style={styles.line}>
        <Icon name="iconEditNotes" size={spacings.space16} />
        <Text wrap type={line.notes ? 'fs14fw500White' : 'fs14fw600Primary'}>
          {line.notes || line.productdetail_placeholder}
          {!line.notes && needsNotes(line.product_category_name) && (
            <Text type="fs14fw500DarkGrey"> (wajib)</Text>
          )}
        </Text>
      </Pressable>
      <NotesSheet
        title="Masukkan Catatan"
        visible={isOpen}
        note={line.notes}
        placeholder={line.productdetail_placeholder}
        isSaving={isSaving}
        onSave={save}
        onClose={() => setOpen(false)}
      />
    </LockedFields>
  )
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space8,
    paddingVertical: spacings.space8,
  },
})
