/*
 * Shows one end of a date range and lets the member pick it. The date belongs to the parent, while
 * the field itself keeps whether its picker is open. A press ends in one of three ways: a refusal
 * is shown, a day goes to `chooseCallback`, or the picker closes and `onDismiss` is called.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {toDate, type Day} from '@/core/format/dates'
import {useTranslator} from '@/core/i18n/translator'
import {showSnackbar} from '@/core/snackbar'

import {Pressable} from '../buttons/Pressable'
import {Icon} from '../picture/Icon'
import {Text} from '../Text'
import {colors} from '../theme/colors'
import type {TextType} from '../theme/fonts'
import {radius, spacings} from '../theme/metrics'
import {View} from '../View'
import {DatePicker} from './DatePicker'

type Props = {
  label: string
  labelType?: TextType
  date: Day | null
  minimumDate?: Day
  /** Why no date can be picked now. If set, a press shows this text instead of the picker. */
  refusal?: string
  chooseCallback: (date: Day) => void
  /** Called when the picker is closed without a choice. */
  onDismiss?: () => void
}

/** A field for the first or last day of a range. Two of them share a row. */
export function RangeDateField(props: Props) {
  const {label, labelType = 'fs14fw500DarkGrey', date, minimumDate, refusal, chooseCallback} = props
  const translate = useTranslator()
  const [isPicking, setPicking] = useState(false)
  const text = toDate(date) || translate('label.select_date')

  // A choice doesn't call `onDismiss`, so the parent can tell the two endings apart.
  function choose(chosen: Day) {
    setPicking(false)
    chooseCallback(chosen)
  }

  function dismiss() {
    setPicking(false)
    props.onDismiss?.()
  }

  // `refusal` is checked at the press, so the field still shows its date and still reacts while
  // picking is barred. No `maximumDate` is passed on, which makes today the latest day. Mounting
  // the picker anew at each opening makes it start from the current `date`.
  return (
    <View flex>
      <Pressable
        aria-label={`${label}: ${text}`}
        onPress={() => (refusal ? showSnackbar(refusal) : setPicking(true))}
      >
        <Text type={labelType} style={styles.label}>
          {label}
        </Text>
        <View style={styles.box}>
          <Icon name="iconCalendar" size={spacings.space18} color={colors.darkGrey} />
          <Text wrap type="fs16fw600White" numberOfLines={1}>
            {text}
          </Text>
        </View>
      </Pressable>
      {isPicking && (
        <DatePicker
          ignoresBackdrop
          date={date}
          minimumDate={minimumDate}
          onChoose={choose}
          onDismiss={dismiss}
        />
      )}
    </View>
  )
}

/**
 * The label overlaps the top of the box through its negative margin. It needs `zIndex` to lie
 * above the box, and its background to hide the border behind the text.
 */
const styles = StyleSheet.create({
  label: {
    alignSelf: 'flex-start',
    zIndex: 1,
    marginLeft: spacings.space8,
    marginBottom: -spacings.space8,
    paddingHorizontal: spacings.space4,
    backgroundColor: colors.background,
  },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space8,
    height: spacings.space52,
    paddingHorizontal: spacings.space12,
    borderWidth: spacings.space1,
    borderRadius: radius.round10,
    borderColor: colors.textField,
  },
})
