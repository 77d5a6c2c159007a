/*
 * Shows a line's note as a pressable chip, or a hint when there is none, and warns when a required
 * note is missing. The chip marks a missing note as soon as the line is ticked, but the red
 * warning also waits for the shared validation flag, which the pay bar sets after a refused
 * checkout.
 */
import {StyleSheet} from 'react-native'

import {useCellValue} from '@/core/state/useCell'
import {lacksNotes, needsNotes} from '@/shared/payment/rules'
import {Pressable} from '@/ui/buttons/Pressable'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'

import {isTicked} from '../../state/rules'
import type {CartProductRecord} from '../../state/types'
import {aNotesValidation} from '../state'

/**
 * Last choice for the chip's text: an empty note falls through to the product's own placeholder,
 * and an empty placeholder falls through to this.
 */
const DEFAULT_HINT = 'Masukkan Nickname, User ID dan Server'

type Props = {line: CartProductRecord; onPress: () => void}

/** The line's note, or a hint about what to write. */
export function NotesSection({line, onPress}: Props) {
  const validation = useCellValue(aNotesValidation)
  // An unticked line never counts as missing its note, since it isn't being bought.
  const isMissing = isTicked(line) && lacksNotes(line)
  // Only an empty note that isn't missing gets the highlighted text. A missing one has grey text
  // and a coloured border instead.
  const isQuiet = isMissing || line.notes !== ''

  return (
    <>
      <Pressable onPress={onPress} style={[styles.chip, isMissing && styles.missing]}>
        {!isMissing && <Icon name="iconEditNotes" size={spacings.space16} />}
        <Text wrap type={isQuiet ? 'fs14fw500DarkGrey' : 'fs14fw500Primary'}>
          {line.notes || line.productdetail_placeholder || DEFAULT_HINT}
          {needsNotes(line.product_category_name) && (
            <Text type="fs14fw500DarkGrey"> (Wajib Isi)</Text>
          )}
        </Text>
      </Pressable>
      {isMissing && validation.show && (
        <Text role="alert" type="fs14fw600Red">
          Silahkan isi catatan terlebih dahulu
        </Text>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space6,
    minHeight: spacings.space36,
    marginTop: spacings.space4,
    paddingVertical: spacings.space6,
    paddingHorizontal: spacings.space10,
    borderWidth: spacings.space1,
    borderRadius: radius.round8,
    borderColor: colors.transparent,
    backgroundColor: colors.backgroundCard,
  },
  missing: {borderColor: colors.primary},
})
