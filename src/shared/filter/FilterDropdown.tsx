import {ScrollView, StyleSheet} from 'react-native'

import {Pressable} from '@/ui/buttons/Pressable'
import {ChoiceRow} from '@/ui/filter/ChoiceRow'
import {TextInput} from '@/ui/input/TextInput'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {percentOfWidth, radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

const LIST_HEIGHT = percentOfWidth(30)

type Id = string | number

/** A brand can come with `brand_id` and `brand_name` instead of `id` and `name`. */
export type DropdownEntry = {id?: Id; name?: string; brand_id?: Id; brand_name?: string}

type Props<Entry> = {
  nameDropdown: string
  show: boolean
  setShow: (show: boolean) => void
  selectedName?: string
  /** Without a selected id, the entry with the id "0" is selected, which means "all". */
  selectedId?: Id | null
  listData?: readonly Entry[]
  /** The list stays open until the parent sets `show` to false. */
  onPressItem: (entry: Entry) => void
}

/** A titled field that opens its list of choices below itself. */
export function FilterDropdown<Entry extends DropdownEntry>({
  nameDropdown,
  show,
  setShow,
  selectedName,
  selectedId,
  listData = [],
  onPressItem,
}: Props<Entry>) {
  return (
    <View gap={spacings.space6}>
      <Text type="fs16fw700White">{nameDropdown}</Text>
      <Pressable
        testID="FilterDropdownTI"
        aria-label={`${nameDropdown}: ${selectedName || 'Semua'}`}
        aria-expanded={show}
        onPress={() => setShow(!show)}
      >
        <TextInput
          disabled
          aria-hidden
          value={selectedName ?? ''}
          placeholder="Semua"
          style={styles.field}
          inputStyle={styles.input}
        />
        <View style={styles.chevron}>
          <Icon name={show ? 'iconChevronUp' : 'iconChevronDown'} size={spacings.space14} />
        </View>
      </Pressable>
      {show && (
        <ScrollView
          nestedScrollEnabled
          persistentScrollbar
          keyboardShouldPersistTaps="handled"
          style={styles.list}
        >
          {listData.map((entry, index) => (
            <ChoiceRow
              key={`${entry.id}-${index}`}
              testID="FilterDropdownItemTI"
              text={entry.brand_name ?? entry.name}
              type="fs14fw600White"
              isChosen={(entry.brand_id ?? entry.id) === (selectedId || '0')}
              onPress={() => onPressItem(entry)}
              style={styles.row}
            />
          ))}
        </ScrollView>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  field: {height: spacings.space40},
  input: {color: colors.white, paddingRight: spacings.space40},
  chevron: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: spacings.space16,
    justifyContent: 'center',
  },
  list: {
    flexGrow: 0,
    maxHeight: LIST_HEIGHT,
    backgroundColor: colors.backgroundImage,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.backgroundModal,
    borderRadius: radius.round8,
  },
  row: {
    paddingHorizontal: spacings.space16,
    // Half of the fourth row is visible, which shows that the list can be scrolled.
    minHeight: LIST_HEIGHT / 3.5,
    paddingVertical: spacings.space4,
  },
})
