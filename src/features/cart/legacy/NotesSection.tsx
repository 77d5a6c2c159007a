import {useRef} from 'react'
import {StyleSheet} from 'react-native'

import {readCell} from '@/core/state/cells'
import {useCell, useCellValue} from '@/core/state/useCell'
import {needsNotes} from '@/shared/payment/rules'
import {Pressable} from '@/ui/buttons/Pressable'
import {TextLink} from '@/ui/buttons/TextLink'
import {TextInput, type TextInputHandle} from '@/ui/input/TextInput'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {sUnsavedNotes} from '../editing/noteEdits'
import type {CartProductRecord} from '../state/types'
import {aNoteDraft, commitNoteDraft, editableNote} from './noteDraft'

/**
 * Closing the note's field moves everything below it. The delay lets a press on a button there
 * arrive first.
 */
const CLOSE_DELAY_MS = 200
/**
 * A field with an invalid note takes the focus back, but not twice within this time. Otherwise the
 * field and an open dialog would keep taking the focus from each other.
 */
const REFOCUS_PAUSE_MS = 100

/**
 * The buyer's note to the seller about one cart line, edited in the list itself. A note that could
 * not be saved stays in its field.
 */
export function NotesSection({line}: {line: CartProductRecord}) {
  const [draft, setDraft] = useCell(aNoteDraft)
  const field = useRef<TextInputHandle>(null)
  const refocusedAt = useRef(0)
  const unsaved = useCellValue(sUnsavedNotes).find(({lineId}) => lineId === line.id)
  const isTyping = draft?.lineId === line.id
  const typed = isTyping ? draft : unsaved

  /** Saves the note that was typed for another line first. */
  function type(text: string) {
    if (isTyping || commitNoteDraft()) setDraft({lineId: line.id, text})
  }

  const edit = () => type(editableNote(line))

  function leave() {
    if (Date.now() - refocusedAt.current < REFOCUS_PAUSE_MS) return
    setTimeout(() => {
      if (readCell(aNoteDraft)?.lineId !== line.id || commitNoteDraft()) return
      refocusedAt.current = Date.now()
      field.current?.focus()
    }, CLOSE_DELAY_MS)
  }

  if (!typed && line.notes) {
    return (
      <View style={styles.row}>
        <Text type="fs14fw500White" style={styles.words}>
          {line.notes}
        </Text>
        <TextLink text="Ubah" type="fs14fw700PrimaryPurple" onPress={edit} />
      </View>
    )
  }

  return (
    <View>
      <Pressable disabled={Boolean(typed)} onPress={edit} style={styles.row}>
        {!typed && <Icon name="iconEditNotes" size={spacings.space16} />}
        <Text type="fs14fw600Primary" style={styles.words}>
          {line.productdetail_placeholder || 'Masukkan ID/No Server/Nama'}
          {needsNotes(line.product_category_name) && <Text type="fs14fw400Black50"> (wajib)</Text>}
        </Text>
      </Pressable>
      {typed && (
        <TextInput
          ref={field}
          autoFocus={isTyping}
          smallPadding
          aria-label="Catatan"
          returnKeyType="done"
          value={typed.text}
          onChangeText={type}
          onLeave={leave}
          style={styles.field}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space8,
    minHeight: spacings.space32,
  },
  field: {borderWidth: 1, borderColor: colors.primary},
  words: {flexShrink: 1, minWidth: 0},
})
