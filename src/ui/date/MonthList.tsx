/*
 * Offers the twelve months of the year in `shown`, named in the current language. The parent
 * decides which ones are disabled and receives the pressed month as a Day.js value.
 */
import type {Dayjs} from 'dayjs'
import {StyleSheet} from 'react-native'

import {useLocale} from '@/core/i18n/translator'

import {PressArea} from '../buttons/PressArea'
import {Text} from '../Text'
import {spacings} from '../theme/metrics'
import {View} from '../View'

type Props = {
  shown: Dayjs
  height: number
  isDisabled: (month: Dayjs) => boolean
  onPick: (month: Dayjs) => void
}

export function MonthList({shown, height, isDisabled, onPick}: Props) {
  const locale = useLocale()
  // Year and day are kept, but Day.js shortens the day where needed: from 31 January, place 1
  // gives 28 or 29 February, not a day in March.
  const months = Array.from({length: 12}, (_, month) => shown.month(month))

  return (
    <View row wrap style={[styles.months, {height}]}>
      {months.map(month => (
        <PressArea
          key={month.month()}
          disabled={isDisabled(month)}
          onPress={() => onPick(month)}
          style={[styles.month, isDisabled(month) && styles.disabled]}
        >
          <Text type="fs18fw600DarkGrey">{month.locale(locale).format('MMMM')}</Text>
        </PressArea>
      ))}
    </View>
  )
}

/**
 * Three months fit in a row, and the four rows are spread over the given height.
 */
const styles = StyleSheet.create({
  months: {alignContent: 'space-around'},
  month: {
    width: '33.33%',
    height: spacings.space52,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disabled: {opacity: 0.3},
})
