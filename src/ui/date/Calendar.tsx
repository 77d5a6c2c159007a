import type {Dayjs} from 'dayjs'
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {toDate, toDateUnformatted} from '@/core/format/dates'

import {PressArea} from '../buttons/PressArea'
import {Icon} from '../picture/Icon'
import {Text} from '../Text'
import {colors} from '../theme/colors'
import {radius, spacings} from '../theme/metrics'
import {View} from '../View'

const WEEKDAYS = ['Sen', 'Sel', 'Rab', 'Kam', 'Jum', 'Sab', 'Min']
/** Every month gets six weeks, so that the arrows stay under the finger. */
const PLACES = 6 * WEEKDAYS.length

type Props = {date: Date; minimumDate?: Date; maximumDate: Date; onPick: (date: Date) => void}

/** One month of days to pick from. */
export function Calendar({date, minimumDate, maximumDate, onPick}: Props) {
  const [month, setMonth] = useState(() => toDateUnformatted(date).startOf('month'))
  const monday = month.subtract((month.day() + 6) % 7, 'day')
  const days = Array.from({length: PLACES}, (_, place) => monday.add(place, 'day'))

  const isOutside = (moment: Dayjs, unit: 'day' | 'month') =>
    moment.isAfter(maximumDate, unit) ||
    (minimumDate !== undefined && moment.isBefore(minimumDate, unit))

  function arrow(step: 1 | -1) {
    const target = month.add(step, 'month')
    const isDisabled = isOutside(target, 'month')
    return (
      <PressArea
        aria-label={step === 1 ? 'Bulan berikutnya' : 'Bulan sebelumnya'}
        disabled={isDisabled}
        onPress={() => setMonth(target)}
        style={[styles.place, step === 1 && styles.mirrored, isDisabled && styles.disabled]}
      >
        <Icon name="iconArrowWhite" size={spacings.space16} />
      </PressArea>
    )
  }

  function dayButton(day: Dayjs, place: number) {
    if (!day.isSame(month, 'month')) return <View key={place} size="plain" style={styles.place} />
    const isPicked = day.isSame(date, 'day')
    const isDisabled = isOutside(day, 'day')
    return (
      <PressArea
        key={place}
        role="radio"
        aria-label={toDate(day, 'D MMMM YYYY')}
        aria-checked={isPicked}
        disabled={isDisabled}
        onPress={() => onPick(day.toDate())}
        style={[styles.place, isPicked && styles.picked, isDisabled && styles.disabled]}
      >
        <Text type={isPicked ? 'fs18fw700White' : 'fs18fw600DarkGrey'}>{day.date()}</Text>
      </PressArea>
    )
  }

  return (
    <View size="plain">
      <View row size="plain" alignItems="center">
        {arrow(-1)}
        <Text wrap center aria-live="polite" type="fs18fw700White">
          {toDate(month, 'MMMM YYYY')}
        </Text>
        {arrow(1)}
      </View>
      <View row wrap size="plain">
        {WEEKDAYS.map(weekday => (
          <View key={weekday} size="plain" style={styles.place}>
            <Text type="fs14fw600DarkGrey">{weekday}</Text>
          </View>
        ))}
        {days.map(dayButton)}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  place: {
    width: '14.28%',
    height: spacings.space40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.round10,
  },
  picked: {backgroundColor: colors.primaryPurple},
  disabled: {opacity: 0.3},
  mirrored: {transform: [{scaleX: -1}]},
})
