import {DateTimePickerAndroid} from '@react-native-community/datetimepicker'
import {useEffect, useEffectEvent} from 'react'

export type DatePickerProps = {
  /** The day that it opens on; today without one. */
  date: Date | null
  minimumDate?: Date
  onChoose: (date: Date) => void
  onDismiss: () => void
}

/** Asks for a day up to today, for as long as it is drawn. On a phone it is the system's dialog. */
export function DatePicker({date, minimumDate, onChoose, onDismiss}: DatePickerProps) {
  const choose = useEffectEvent(onChoose)
  const dismiss = useEffectEvent(onDismiss)
  const open = useEffectEvent(() =>
    DateTimePickerAndroid.open({
      mode: 'date',
      title: 'Pilih Tanggal',
      value: date ?? new Date(),
      minimumDate,
      maximumDate: new Date(),
      positiveButton: {label: 'Pilih'},
      negativeButton: {label: 'Batal'},
      onValueChange: (_event, picked) => choose(picked),
      onDismiss: () => dismiss(),
    }),
  )

  // Opened once: opening it again at a redraw would undo the day that was just touched.
  useEffect(() => {
    open()
    return () => void DateTimePickerAndroid.dismiss('date')
  }, [])

  return null
}
