/*
 * Holds the raw text of a multi-line field and turns it into codes only when the button is
 * pressed. Edits go to the local state and to the optional `onChange`, while `check` passes the
 * parsed lines to `onCheck` or marks the field as invalid. Comparing with known codes and
 * navigating are left to the component that renders this one. The two sides also share
 * `aCodeCheck`, which is reset when the screen unmounts.
 */
import {useState} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {useMountEffect} from '@/core/hooks/useMountEffect'
import {resetCell} from '@/core/state/cells'
import {useUnloadWarning} from '@/platform/unloadWarning/useUnloadWarning'
import {Button} from '@/ui/buttons/Button'
import {LockedFields} from '@/ui/form/LockedFields'
import {TextInput} from '@/ui/input/TextInput'
import {Screen} from '@/ui/layout/Screen'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {percentOfHeight, radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {readTypedCodes, type TypedCodes} from './rules'
import {VoucherBottomBar} from './VoucherBottomBar'
import {aCodeCheck} from './voucherInputState'

/**
 * The numbers are plain text here. If `LONGEST_CODE` or `MOST_CODES` changes in `rules.ts`, this
 * sentence must change too.
 */
const RULES =
  'Minimum: 1 Kode Voucher, Maksimum: 100 Kode Voucher (penulisan kode pisahkan menggunakan Enter, jika ada kode voucher yang panjangnya melebihi 77 karakter akan otomatis dihapus)'

const LEAST_LINES = 7
const LINE_HEIGHT = spacings.space22
const FRAME_AND_PADDING = spacings.space28

type Props = {
  placeholder: string
  /** The codes that the text field contains at first. */
  codes?: string[]
  /**
   * Disables the button but leaves the text editable, whereas `isStoring` also locks the field and
   * shows the spinner.
   */
  isChecking?: boolean
  /** The codes are being saved. This screen closes once that has succeeded. */
  isStoring?: boolean
  onChange?: (text: string) => void
  /** Called only when at least one code was typed. */
  onCheck: (typed: TypedCodes) => void
}

/** The screen on which a seller types or pastes voucher codes. */
export function CodeEntry({
  placeholder,
  codes = [],
  isChecking,
  isStoring = false,
  onChange,
  onCheck,
}: Props) {
  // Read on the first render only. `CreateVoucher` passes a new `codes` array while the seller
  // types, and that must not overwrite the text.
  const [text, setText] = useState(() => codes.join('\n'))
  const [foundNothing, setFoundNothing] = useState(false)
  useUnloadWarning(text !== '')
  // The inner function runs on unmount. A result left behind with `isStored` would make
  // `useReturnToCodeList` leave the next entry screen as soon as it opens.
  useMountEffect(() => () => resetCell(aCodeCheck))

  function change(changed: string) {
    setText(changed)
    onChange?.(changed)
  }

  // A lone "abcd" is too short, so it yields no code, turns the border red and never reaches
  // `onCheck`. A lone line of 78 characters does pass here, since `readTypedCodes` has no upper
  // limit.
  function check() {
    const typed = readTypedCodes(text)
    setFoundNothing(typed.codes.length === 0)
    if (typed.codes.length > 0) onCheck(typed)
  }

  return (
    <Screen edges={[]}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <View style={styles.rules}>
          <Text type="fs14fw600MarketplaceHeader">{RULES}</Text>
        </View>
        <LockedFields when={isStoring}>
          <TextInput
            multiline
            aria-label="Kode voucher"
            aria-invalid={foundNothing}
            placeholder={placeholder}
            value={text}
            onChangeText={change}
            inputStyle={[styles.field, {height: heightFor(text)}, foundNothing && styles.refused]}
          />
        </LockedFields>
      </ScrollView>
      <VoucherBottomBar>
        <Button
          preset="button48activeBig"
          text="Periksa Jumlah Kode"
          disabled={isChecking || isStoring}
          loading={isStoring}
          onPress={check}
          style={styles.button}
        />
      </VoucherBottomBar>
    </Screen>
  )
}

/** Calculated from the number of lines, since a browser's text area does not grow by itself. */
function heightFor(text: string) {
  // Counts line breaks only: 3 lines get the height of 7, and 10 lines get that of 10. A code that
  // wraps still counts as one.
  const lines = Math.max(LEAST_LINES, text.split('\n').length)
  // The cap is applied last, so in a low window it wins even over the seven-line minimum.
  return Math.min(lines * LINE_HEIGHT + FRAME_AND_PADDING, percentOfHeight(65))
}

const styles = StyleSheet.create({
  page: {gap: spacings.space16, padding: spacings.space16},
  rules: {padding: spacings.space12, borderRadius: radius.round8, backgroundColor: colors.primary},
  field: {
    lineHeight: LINE_HEIGHT,
    textAlignVertical: 'top',
    paddingHorizontal: spacings.space12,
    borderWidth: spacings.space4,
    borderColor: colors.backgroundProduct,
  },
  refused: {borderColor: colors.statusCanceled},
  button: {flex: 1},
})
