import {useRef} from 'react'
import {StyleSheet} from 'react-native'

import {readCell} from '@/core/state/cells'
import {useCell} from '@/core/state/useCell'
import {needsNotes} from '@/shared/payment/rules'
import {Pressable} from '@/ui/buttons/Pressable'
import {TextLink} from '@/ui/buttons/TextLink'
import {TextInput, type TextInputHandle} from '@/ui/input/TextInput'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {CartProductRecord} from '../state/types'
import {aNoteDraft, commitNoteDraft} from './noteDraft'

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

/** The buyer's note to the seller about one cart line, edited in the list itself. */
export function NotesSection({line}: {line: CartProductRecord}) {
  const [draft, setDraft] = useCell(aNoteDraft)
  const field = useRef<TextInputHandle>(null)
  const refocusedAt = useRef(0)
  const isEditing = draft?.lineId === line.id

  const type = (text: string) => setDraft({lineId: line.id, text})

  function edit() {
    if (commitNoteDraft()) type(line.notes)
  }

  function leave() {
    if (Date.now() - refocusedAt.current < REFOCUS_PAUSE_MS) return
    setTimeout(() => {
      if (readCell(aNoteDraft)?.lineId !== line.id || commitNoteDraft()) return
      refocusedAt.current = Date.now()
      field.current?.focus()
    }, CLOSE_DELAY_MS)
  }

  if (!isEditing && line.notes) {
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
      <Pressable disabled={isEditing} onPress={edit} style={styles.row}>
        {!isEditing && <Icon name="iconEditNotes" size={spacings.space16} />}
        <Text type="fs14fw600Primary" style={styles.words}>
          {line.productdetail_placeholder || 'Masukkan ID/No Server/Nama'}
          {needsNotes(line.product_category_name) && <Text type="fs14fw400Black50"> (wajib)</Text>}
        </Text>
      </Pressable>
      {isEditing && (
        <TextInput
          ref={field}
          autoFocus
          smallPadding
          aria-label="Catatan"
          returnKeyType="done"
          value={draft.text}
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
