import {useState} from 'react'

import {today, wibClock, type Day} from '@/core/format/dates'
import {useTranslator} from '@/core/i18n/translator'

import {Button} from '../buttons/Button'
import {ModalView} from '../modal/ModalView'
import {fontType} from '../theme/fonts'
import {spacings} from '../theme/metrics'
import {View} from '../View'
import {Calendar} from './Calendar'

type Props = {
  /** The day that is marked at first, or the nearest allowed one. Null marks `maximumDate`. */
  date: Day | null
  minimumDate?: Day
  /** Today by default. */
  maximumDate?: Day
  asksForMonth?: boolean
  ignoresBackdrop?: boolean
  /** Called when the member presses a day, before it is confirmed. */
  onPick?: (date: Day) => void
  onChoose: (date: Day) => void
  onDismiss: () => void
}

/** Asks for a day. Android's own date dialog would have the phone's language and colours. */
export function DatePicker({
  date,
  minimumDate,
  maximumDate,
  ignoresBackdrop,
  onPick,
  onChoose,
  onDismiss,
  ...calendar
}: Props) {
  const translate = useTranslator()
  const [latest] = useState(() => maximumDate ?? today())
  const [picked, setPicked] = useState(date ?? latest)
  // The marked day moves along with the month.
  const [month, setMonth] = useState(picked)
  const marked = nearestAllowed(sameDayIn(month, picked), latest, minimumDate)

  function pick(day: Day) {
    setPicked(day)
    setMonth(day)
    onPick?.(day)
  }

  return (
    <ModalView
      visible
      ignoresBackdrop={ignoresBackdrop}
      headerText={translate('label.select_date')}
      headerType="fs20fw700White"
      onRequestClose={onDismiss}
    >
      <View gap={spacings.space12} paddingHorizontal={spacings.space6}>
        <Calendar
          {...calendar}
          date={marked}
          minimumDate={minimumDate}
          maximumDate={latest}
          onPick={pick}
          onTurn={setMonth}
        />
        <Button
          preset="button50activesuccess"
          text={translate('button.select')}
          textStyle={fontType.fs20fw800White}
          onPress={() => onChoose(marked)}
        />
      </View>
    </ModalView>
  )
}

/** The 31st becomes the 30th in a month that has no more days. */
function sameDayIn(month: Day, picked: Day): Day {
  const wanted = wibClock(picked).date()
  const first = wibClock(month).startOf('month')
  return first.date(Math.min(wanted, first.daysInMonth())).format('YYYY-MM-DD')
}

function nearestAllowed(day: Day, latest: Day, earliest?: Day) {
  if (day > latest) return latest
  return earliest && day < earliest ? earliest : day
}
