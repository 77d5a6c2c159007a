import {useTranslator} from '@/core/i18n/translator'
import {CountdownCell} from '@/ui/countdown/CountdownCell'
import {colors} from '@/ui/theme/colors'
import type {TextType} from '@/ui/theme/fonts'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

type Props = {seconds: number; valueType: TextType}

/** The remaining time of a Proses Kilat order. An hour shows as 60 minutes. */
export function MinutesAndSeconds({seconds, valueType}: Props) {
  const translate = useTranslator()
  const types = {valueType, unitType: 'fs12fw500DarkGrey'} as const

  return (
    <View row gap={spacings.space10}>
      <CountdownCell {...types} value={Math.floor(seconds / 60)} unit={translate('time.minute')} />
      <View width={spacings.space1} backgroundColor={colors.backgroundImage} />
      <CountdownCell {...types} value={seconds % 60} unit={translate('time.second')} />
    </View>
  )
}
