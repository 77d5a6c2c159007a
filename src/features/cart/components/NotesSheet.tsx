/*
 * Lets the buyer type a note in a modal and hands it to the parent, which does the saving and
 * decides when the sheet closes. `NotesSheet` mounts `OpenSheet` only while it is visible, so a
 * draft lasts for one opening and the next begins from `note` again. The field keeps the text as
 * typed, while a version from `withSingleBlanks` is checked and saved.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {withSingleBlanks} from '@/core/format/text'
import {Button} from '@/ui/buttons/Button'
import {FormField} from '@/ui/form/FormField'
import {ModalView} from '@/ui/modal/ModalView'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

const SHORTEST_NOTE = 5
/**
 * Typing stops at this length, so the message appears on reaching it: 99 characters show none, 100
 * do.
 */
const LONGEST_NOTE = 100

type SheetProps = {
  title: string
  /** The text with which the field begins. */
  note: string
  placeholder?: string
  isSaving?: boolean
  onSave: (note: string) => void
  onClose: () => void
}

type Props = SheetProps & {visible: boolean}

/** Where the buyer tells the seller which game account the goods are for. */
export const NotesSheet = ({visible, ...sheet}: Props) => visible && <OpenSheet {...sheet} />

/**
 * Holds the typed text, since the content of `ModalView` is removed while another screen covers it.
 */
function OpenSheet({title, note, placeholder, isSaving, onSave, onClose}: SheetProps) {
  // `note` is only the starting value. If the prop changes while the sheet is open, the typed text
  // stays.
  const [typed, setTyped] = useState(note)
  // Blanks at either end do not count toward the minimum: four letters with a blank on each side
  // still leave the save button disabled, five letters enable it.
  const text = withSingleBlanks(typed)

  // A function, since the modal is given its heading as a component. The plain `title` goes in
  // beside it as the label.
  const Title = () => (
    <Text role="heading" type="fs16fw700White">
      {title} <Text type="fs12fw500DarkGrey">(Minimal {SHORTEST_NOTE} karakter)</Text>
    </Text>
  )

  return (
    <ModalView separator visible label={title} customHeaderText={Title} onRequestClose={onClose}>
      <View style={styles.form}>
        <FormField
          autoFocus
          multiline
          returnKeyType="default"
          submitBehavior="newline"
          aria-label="Catatan"
          numberOfLines={3}
          maxLength={LONGEST_NOTE}
          placeholder={placeholder}
          value={typed}
          onChangeText={setTyped}
          problem={typed.length < LONGEST_NOTE ? '' : `Catatan maksimal ${LONGEST_NOTE} karakter`}
          inputStyle={styles.input}
        />
        <View row gap={spacings.space12}>
          <Button flex preset="button35" text="Batalkan" onPress={() => onClose()} />
          <Button
            flex
            preset="button35activesuccess"
            text="Simpan Catatan"
            disabled={text.trim().length < SHORTEST_NOTE}
            loading={isSaving}
            onPress={() => onSave(text)}
          />
        </View>
      </View>
    </ModalView>
  )
}

const styles = StyleSheet.create({
  form: {gap: spacings.space12, paddingTop: spacings.space16, paddingHorizontal: spacings.space6},
  input: {
    minHeight: spacings.space88,
    textAlignVertical: 'top',
    borderWidth: spacings.space1,
    borderColor: colors.primary,
    borderRadius: radius.round10,
  },
})
