import {dateStringToDate} from '@/core/format/dates'
import {useTranslator} from '@/core/i18n/translator'
import {useCountdown} from '@/ui/countdown/useCountdown'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {MinutesAndSeconds} from './MinutesAndSeconds'

/** The time left to process a Proses Kilat order. `until` looks like "31-01-2025 14:05:09". */
export function ProcessingCountdown({until}: {until?: string | null}) {
  const translate = useTranslator()
  const seconds = useCountdown(dateStringToDate(until)?.getTime())

  return (
    <View role="timer" alignItems="center" gap={spacings.space2}>
      <Text type="fs12fw700White">{translate('label.processing_time')}</Text>
      <MinutesAndSeconds seconds={seconds} valueType="fs16fw700Red" />
    </View>
  )
}
