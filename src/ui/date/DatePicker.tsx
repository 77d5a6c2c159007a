import {useState} from 'react'

import {today, type Day} from '@/core/format/dates'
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
  /** Called when another day is marked, before it is confirmed. */
  onMove?: (date: Day) => void
  onChoose: (date: Day) => void
  onDismiss: () => void
}

/** Asks for a day. Android's own date dialog would have the phone's language and colours. */
export function DatePicker({
  date,
  minimumDate,
  maximumDate,
  ignoresBackdrop,
  onMove,
  onChoose,
  onDismiss,
  ...calendar
}: Props) {
  const translate = useTranslator()
  const [latest] = useState(() => maximumDate ?? today())
  const nearestAllowed = (day: Day) => {
    if (day > latest) return latest
    return minimumDate && day < minimumDate ? minimumDate : day
  }
  const [picked, setPicked] = useState(() => nearestAllowed(date ?? latest))

  function move(day: Day) {
    const marked = nearestAllowed(day)
    setPicked(marked)
    onMove?.(marked)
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
          date={picked}
          minimumDate={minimumDate}
          maximumDate={latest}
          onPick={move}
        />
        <Button
          preset="button50activesuccess"
          text={translate('button.select')}
          textStyle={fontType.fs20fw800White}
          onPress={() => onChoose(picked)}
        />
      </View>
    </ModalView>
  )
}
