/*
 * Draws one month as a grid of days, with arrows and a title that lead to other months. It holds
 * no date itself, just which of three views is open: the marked day comes in as `date`, and the
 * parent has to feed back what `onTurn` and `onPick` report, or the calendar stays where it is.
 * Turning the month and pressing a day are reported apart, so a parent can tell browsing from
 * picking. Days are reckoned on `wibClock` values and leave as "YYYY-MM-DD" text.
 */
import type {Dayjs} from 'dayjs'
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {wibClock, type Day} from '@/core/format/dates'
import {useLocale} from '@/core/i18n/translator'

import {PressArea} from '../buttons/PressArea'
import {Icon} from '../picture/Icon'
import {Text} from '../Text'
import {colors} from '../theme/colors'
import {radius, spacings} from '../theme/metrics'
import {View} from '../View'
import {MonthList} from './MonthList'
import {YearList} from './YearList'

/**
 * Each row starts on Monday, as the grid below does. The names also serve as React keys, so they
 * must differ within a language.
 */
const WEEKDAYS = {
  id: ['Sen', 'Sel', 'Rab', 'Kam', 'Jum', 'Sab', 'Min'],
  en: ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'],
}
/** Every month gets six rows, so that the calendar keeps its height and its arrows don't move. */
const PLACES = 6 * WEEKDAYS.id.length
/**
 * The week names and the six rows of days make seven rows, so the year and month lists get `7 *
 * ROW_HEIGHT` and the calendar keeps its height when the view changes.
 */
const ROW_HEIGHT = spacings.space40
/** How far back the years go without a `minimumDate`. */
const LIFETIME_YEARS = 100

type Props = {
  date: Day
  minimumDate?: Day
  maximumDate: Day
  /** For a date long ago, such as a birthday: after the year, the member picks the month. */
  asksForMonth?: boolean
  onPick: (date: Day) => void
  /** The member turns to the month of this day. */
  onTurn: (day: Day) => void
}

/** Shows the month of `date`, to pick a day from. A press on its title shows a list of years. */
export function Calendar({date, minimumDate, maximumDate, asksForMonth, onPick, onTurn}: Props) {
  const locale = useLocale()
  const [view, setView] = useState<'days' | 'years' | 'months'>('days')
  const marked = wibClock(date)
  const month = marked.startOf('month')
  // `day()` counts from Sunday as 0, so this steps back to the Monday on or before the 1st. 1
  // March 2025 is a Saturday: (6 + 6) % 7 = 5 days back, to 24 February.
  const monday = month.subtract((month.day() + 6) % 7, 'day')
  const days = Array.from({length: PLACES}, (_, place) => monday.add(place, 'day'))
  const title = month.locale(locale).format('MMMM YYYY')
  const latest = wibClock(maximumDate)
  const earliest = minimumDate ? wibClock(minimumDate) : undefined

  // Both limits are themselves allowed. With the unit 'month', a month counts as inside as soon as
  // it holds one allowed day.
  const isOutside = (day: Dayjs, unit: 'day' | 'month') =>
    day.isAfter(latest, unit) || (earliest !== undefined && day.isBefore(earliest, unit))

  const turnTo = (target: Dayjs) => onTurn(target.format('YYYY-MM-DD'))

  // The list offers whole years, so the new day can pass a limit: 12 April 1998 moved to 2012 is
  // 12 April, even if the latest day is 20 March. `DatePicker` pulls it back before it returns as
  // `date`.
  function showYear(year: number) {
    turnTo(marked.year(year))
    setView(asksForMonth ? 'months' : 'days')
  }

  function showMonth(target: Dayjs) {
    turnTo(target)
    setView('days')
  }

  function arrow(step: 1 | -1) {
    // Day.js shortens the day to fit the month, so 31 January leads to 28 February and no month is
    // skipped.
    const target = marked.add(step, 'month')
    const isDisabled = isOutside(target, 'month')
    return (
      <PressArea
        aria-label={step === 1 ? 'Bulan berikutnya' : 'Bulan sebelumnya'}
        disabled={isDisabled}
        onPress={() => turnTo(target)}
        style={[styles.place, step === 1 && styles.mirrored, isDisabled && styles.disabled]}
      >
        <Icon name="iconArrowWhite" size={spacings.space16} />
      </PressArea>
    )
  }

  function dayButton(day: Dayjs, place: number) {
    // Places that belong to the neighbouring months stay empty but keep their width, so that the
    // 1st stands under its weekday.
    if (!day.isSame(month, 'month')) return <View key={place} style={styles.place} />
    const text = day.format('YYYY-MM-DD')
    const isPicked = text === date
    const isDisabled = isOutside(day, 'day')
    return (
      <PressArea
        key={place}
        role="radio"
        aria-label={day.locale(locale).format('D MMMM YYYY')}
        aria-checked={isPicked}
        disabled={isDisabled}
        onPress={() => onPick(text)}
        style={[styles.place, isPicked && styles.picked, isDisabled && styles.disabled]}
      >
        <Text type={isPicked ? 'fs18fw700White' : 'fs18fw600DarkGrey'}>{day.date()}</Text>
      </PressArea>
    )
  }

  return (
    <View>
      <View row alignItems="center">
        {arrow(-1)}
        <PressArea
          aria-label={`${title}, pilih tahun`}
          aria-expanded={view === 'years'}
          onPress={() => setView(view === 'years' ? 'days' : 'years')}
          style={[styles.place, styles.title]}
        >
          <Text aria-live="polite" type="fs18fw700White">
            {title}
          </Text>
          <View style={styles.down}>
            <Icon name="iconArrowWhite" size={spacings.space12} />
          </View>
        </PressArea>
        {arrow(1)}
      </View>
      {view === 'years' && (
        <YearList
          first={earliest?.year() ?? latest.year() - LIFETIME_YEARS}
          last={latest.year()}
          shown={month.year()}
          height={7 * ROW_HEIGHT}
          onPick={showYear}
        />
      )}
      {view === 'months' && (
        <MonthList
          shown={marked}
          height={7 * ROW_HEIGHT}
          isDisabled={target => isOutside(target, 'month')}
          onPick={showMonth}
        />
      )}
      {view === 'days' && (
        <View row wrap>
          {WEEKDAYS[locale].map(weekday => (
            <View key={weekday} style={styles.place}>
              <Text type="fs14fw600DarkGrey">{weekday}</Text>
            </View>
          ))}
          {days.map(dayButton)}
        </View>
      )}
    </View>
  )
}

/**
 * Seven times 14.28% is just under 100%, so seven places fit in a row; rounded up to 14.29%, the
 * seventh would wrap.
 */
const styles = StyleSheet.create({
  place: {
    width: '14.28%',
    height: ROW_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.round10,
  },
  title: {flex: 1, flexDirection: 'row', gap: spacings.space8},
  down: {transform: [{rotate: '-90deg'}]},
  picked: {backgroundColor: colors.primaryPurple},
  disabled: {opacity: 0.3},
  mirrored: {transform: [{scaleX: -1}]},
})
