/*
 * Lets the seller name a variation by typing or by picking from suggestions fetched for the
 * product's placement, with a checkbox to switch between the two. Both names live in the form, and
 * `values.checked` says which one counts. Only whether the seller has typed and whether the sheet
 * is open are kept here. Edits go out through `change`, and the form's verdict on the name comes
 * back as `form.nameProblem`.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {useFetched} from '@/core/query/useFetched'
import {useCellValue} from '@/core/state/useCell'
import {PressArea} from '@/ui/buttons/PressArea'
import {TextInput} from '@/ui/input/TextInput'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'

import {aProductPlacement, fetchVariationName} from '../addProductState'
import {ChoiceSheet} from '../parts/ChoiceSheet'
import {LabeledField, underlined} from './LabeledField'
import type {VariationForm} from './useVariationForm'

/** A variation's name: one from the server's suggestions, or the seller's own. */
export function VariationNameField({form}: {form: VariationForm}) {
  const {values, change} = form
  const placement = useCellValue(aProductPlacement)
  // The request depends on the placement. With an infinite fresh time, an answer that has been
  // loaded doesn't become stale with age.
  const names = useFetched({...fetchVariationName(placement), freshForMs: Infinity})
  const [hasTyped, setTyped] = useState(false)
  const [isPicking, setPicking] = useState(false)

  // Once a variation has been added to the draft, its name can't be changed.
  const isFixed = form.item !== undefined
  // An empty name is a problem only after typing, so a new form doesn't open with an error. Typing
  // "A" and deleting it brings up the message, which goes before `form.nameProblem`.
  const isMissing = hasTyped && values.typedName === ''
  const problem = isMissing ? 'Kolom wajib diisi.' : form.nameProblem

  // Empties the typed name but keeps the picked one, which shows again when the seller switches
  // back. `hasTyped` has to be reset too: otherwise the emptied name would at once count as
  // missing, even while picking from the list.
  function switchMode() {
    change({checked: !values.checked, typedName: ''})
    setTyped(false)
  }

  function type(typedName: string) {
    change({typedName})
    setTyped(true)
  }

  return (
    <LabeledField title="Nama Produk" problem={problem}>
      <PressArea
        role="checkbox"
        aria-checked={values.checked}
        disabled={isFixed}
        onPress={switchMode}
        style={[styles.checkbox, isFixed && styles.faded]}
      >
        <Icon
          name={values.checked ? 'iconCheckboxChecked' : 'iconCheckboxUnchecked'}
          size={spacings.space20}
        />
        <Text type="fs14fw500White">Buat nama sendiri</Text>
      </PressArea>
      {values.checked ? (
        <TextInput
          placeholder="Tambahkan nama produk"
          value={values.typedName}
          disabled={isFixed}
          inputStyle={underlined(problem)}
          onChangeText={type}
        />
      ) : (
        <PressArea
          disabled={isFixed}
          onPress={() => setPicking(true)}
          style={[styles.picker, underlined(problem), isFixed && styles.fixed]}
        >
          <Text wrap type={values.pickedName && !isFixed ? 'fs16fw400White' : 'fs16fw400DarkGrey'}>
            {values.pickedName?.name ?? 'Pilih nama produk'}
          </Text>
          <Icon name="iconArrowGrey" size={spacings.space14} />
        </PressArea>
      )}
      <ChoiceSheet
        title="Variasi"
        visible={isPicking}
        choices={names}
        selected={values.pickedName}
        onChosen={pickedName => change({pickedName})}
        onClose={() => setPicking(false)}
      />
    </LabeledField>
  )
}

/**
 * `fixed` stands last in the picker's list of styles, so its background replaces that of `picker`.
 */
const styles = StyleSheet.create({
  checkbox: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spacings.space8,
    minHeight: spacings.space36,
  },
  faded: {opacity: 0.5},
  picker: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: spacings.space48,
    paddingHorizontal: spacings.space16,
    borderRadius: radius.round7,
    backgroundColor: colors.backgroundProduct,
  },
  fixed: {backgroundColor: colors.textField},
})
