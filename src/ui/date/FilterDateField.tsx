/*
 * Shows a chosen date in a labelled box and opens a date picker on a press. Both the date and the
 * open state belong to the parent: the field asks for changes through `setVisible` and
 * `chooseCallback`, and shows them once they come back as props.
 */
import {StyleSheet} from 'react-native'

import {toDate, type Day} from '@/core/format/dates'
import {FixedLocale} from '@/core/i18n/translator'

import {Pressable} from '../buttons/Pressable'
import {Icon} from '../picture/Icon'
import {Text} from '../Text'
import {colors} from '../theme/colors'
import {percentOfWidth, radius, spacings} from '../theme/metrics'
import {View} from '../View'
import {DatePicker} from './DatePicker'

type Props = {
  label: string
  /** The chosen date. Despite its name, this can also be the end of a range. */
  dateStart: Day | null
  /** Whether the date picker is open. */
  visible: boolean
  setVisible: (visible: boolean) => void
  chooseCallback: (date: Day) => void
}

export function FilterDateField({label, dateStart, visible, setVisible, chooseCallback}: Props) {
  // Without a date, this prompt stands in the box and is also read out after the label.
  const text = toDate(dateStart) || 'Pilih tanggal'

  function choose(date: Day) {
    setVisible(false)
    chooseCallback(date)
  }

  // The picker is mounted only while it is open, so each opening starts from `dateStart` and a day
  // that was marked but not confirmed is forgotten. `FixedLocale` keeps it in Indonesian, like the
  // fixed texts of this field.
  return (
    <View>
      <Text type="fs16fw400White" style={styles.label}>
        {label}
      </Text>
      <Pressable
        aria-label={`${label}: ${text}`}
        onPress={() => setVisible(true)}
        style={styles.field}
      >
        <Icon name="iconCalendar" size={spacings.space20} color={colors.textField} />
        <Text wrap type="fs16fw700White">
          {text}
        </Text>
        <View style={styles.pointingDown}>
          <Icon name="iconArrowWhite" size={spacings.space14} />
        </View>
      </Pressable>
      {visible && (
        <FixedLocale value="id">
          <DatePicker date={dateStart} onChoose={choose} onDismiss={() => setVisible(false)} />
        </FixedLocale>
      )}
    </View>
  )
}

/**
 * The negative margin pulls the box up under the label, whose background then covers a piece of
 * the border. The label lies on top but lets touches through, so a press there still reaches the
 * field.
 */
const styles = StyleSheet.create({
  label: {
    alignSelf: 'flex-start',
    zIndex: 1,
    minWidth: percentOfWidth(27),
    marginLeft: spacings.space12,
    paddingHorizontal: spacings.space6,
    marginBottom: -spacings.space10,
    backgroundColor: colors.background,
    pointerEvents: 'none',
  },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space12,
    height: spacings.space52,
    paddingHorizontal: spacings.space16,
    borderWidth: spacings.space2,
    borderRadius: radius.round10,
    borderColor: colors.textField,
  },
  pointingDown: {transform: [{rotate: '-90deg'}]},
})
