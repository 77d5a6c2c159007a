/*
 * Asks for a day in a modal: a press in the calendar marks it, and "Pilih" hands the marked day to
 * `onChoose`.
 */
import {useState} from 'react'

import {Button} from '../Button'
import {ModalView} from '../ModalView'
import {Text} from '../Text'
import {fontType} from '../theme/fonts'
import {spacings} from '../theme/metrics'
import {View} from '../View'
import {Calendar} from './Calendar'
import type {DatePickerProps} from './DatePicker'

export function DatePicker({date, minimumDate, onChoose, onDismiss}: DatePickerProps) {
  // Kept in state, so that the latest day stays the same for as long as the picker is mounted.
  const [today] = useState(() => new Date())
  const [picked, setPicked] = useState(date ?? today)

  return (
    <ModalView visible onRequestClose={onDismiss} customHeaderText={Title}>
      <View size="plain" gap={spacings.space12} paddingHorizontal={spacings.space6}>
        <Calendar date={picked} minimumDate={minimumDate} maximumDate={today} onPick={setPicked} />
        <Button
          preset="button50activesuccess"
          text="Pilih"
          textStyle={fontType.fs20fw800White}
          onPress={() => onChoose(picked)}
        />
      </View>
    </ModalView>
  )
}

/**
 * Defined outside the picker, so that it is the same function at every render.
 */
const Title = () => (
  <Text role="heading" type="fs20fw700White">
    Pilih Tanggal
  </Text>
)
