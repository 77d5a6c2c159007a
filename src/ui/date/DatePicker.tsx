import {useState} from 'react'

import {useTranslator} from '@/core/i18n/translator'

import {Button} from '../buttons/Button'
import {ModalView} from '../modal/ModalView'
import {fontType} from '../theme/fonts'
import {spacings} from '../theme/metrics'
import {View} from '../View'
import {Calendar} from './Calendar'

type Props = {
  /** The day that it opens on; today without one. */
  date: Date | null
  minimumDate?: Date
  ignoresBackdrop?: boolean
  onChoose: (date: Date) => void
  onDismiss: () => void
}

/**
 * Asks for a day up to today, for as long as it is drawn. Android's own dialog would speak the
 * phone's language and wear its colours, not ours.
 */
export function DatePicker({date, minimumDate, ignoresBackdrop, onChoose, onDismiss}: Props) {
  const translate = useTranslator()
  const [today] = useState(() => new Date())
  const [picked, setPicked] = useState(date ?? today)

  return (
    <ModalView
      visible
      ignoresBackdrop={ignoresBackdrop}
      headerText={translate('label.select_date')}
      headerType="fs20fw700White"
      onRequestClose={onDismiss}
    >
      <View size="plain" gap={spacings.space12} paddingHorizontal={spacings.space6}>
        <Calendar date={picked} minimumDate={minimumDate} maximumDate={today} onPick={setPicked} />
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
