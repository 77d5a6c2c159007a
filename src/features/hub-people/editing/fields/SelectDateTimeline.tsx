/*
 * Shows the birthday in a choice field and opens a calendar for changing it. The form holds the
 * date, so a picked day shows in the field at once, while this component keeps only the open state
 * and the values for the limits. Picking a day stores it and leaves the calendar open; choosing
 * stores it and closes; dismissing closes without undoing a picked day.
 */
import {useState} from 'react'

import {dateNow, dayOf, toDate, type Day} from '@/core/format/dates'
import {FixedLocale} from '@/core/i18n/translator'
import {DatePicker} from '@/ui/date/DatePicker'
import {Icon} from '@/ui/picture/Icon'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'

import {birthDateOf} from '../rules'
import type {FormProps} from '../useProfileForm'
import {ChoiceField} from './ChoiceField'

const EARLIEST_BIRTH = '1960-01-01'
const YOUNGEST_AGE = 13

/** The birthday. A day that is pressed in the calendar is taken even without a press on "Pilih". */
export function SelectDateTimeline({form, change}: FormProps) {
  const [isOpen, setOpen] = useState(false)
  // Worked out once, so the limit doesn't move while the form is open.
  const [latestBirth] = useState(() => dayOf(dateNow().subtract(YOUNGEST_AGE, 'year')))
  const birthDate = birthDateOf(form)
  // Keeps the birthday of the first render. Using the current one would let the limits move with
  // each picked day.
  const [savedBirth] = useState(birthDate)
  // A saved birthday outside of the limits stays possible, so that "Pilih" doesn't change it.
  const limits = [EARLIEST_BIRTH, savedBirth ?? latestBirth, latestBirth].sort()
  const store = (date: Day) => change({member_birth_date: toDate(date)})

  function choose(date: Day) {
    store(date)
    setOpen(false)
  }

  return (
    <>
      <ChoiceField
        label="Tanggal Lahir"
        name="Tanggal Lahir"
        placeholder="dd/mm/yyyy"
        value={toDate(birthDate, 'DD MMMM YYYY')}
        icon={<Icon name="iconCalendar" size={spacings.space20} color={colors.darkGrey} />}
        isOpen={isOpen}
        onPress={() => setOpen(true)}
      />
      {isOpen && (
        <FixedLocale value="id">
          <DatePicker
            asksForMonth
            date={birthDate}
            minimumDate={limits[0]}
            maximumDate={limits.at(-1)}
            onPick={store}
            onChoose={choose}
            onDismiss={() => setOpen(false)}
          />
        </FixedLocale>
      )}
    </>
  )
}
