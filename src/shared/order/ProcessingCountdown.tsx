import {dateStringToDate} from '@/core/format/dates'
import {useTranslator} from '@/core/i18n/translator'
import {CountdownCell} from '@/ui/countdown/CountdownCell'
import {useCountdown} from '@/ui/countdown/useCountdown'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

const TYPES = {valueType: 'fs16fw700Red', unitType: 'fs12fw500DarkGrey'} as const

/** The time that a seller has left for a Proses Kilat order. `until` is "31-01-2025 14:05:09". */
export function ProcessingCountdown({until}: {until?: string | null}) {
  const translate = useTranslator()
  const seconds = useCountdown(dateStringToDate(until)?.getTime())

  return (
    <View size="plain" role="timer" alignItems="center" gap={spacings.space2}>
      <Text type="fs12fw700White">{translate('label.processing_time')}</Text>
      <View row size="plain" gap={spacings.space10}>
        <CountdownCell
          {...TYPES}
          value={Math.floor(seconds / 60)}
          unit={translate('time.minute')}
        />
        <View size="plain" width={spacings.space1} backgroundColor={colors.backgroundImage} />
        <CountdownCell {...TYPES} value={seconds % 60} unit={translate('time.second')} />
      </View>
    </View>
  )
}
