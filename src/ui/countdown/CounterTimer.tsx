/*
 * Shows the time left until `endTime` in four cells, from days to seconds, and nothing if
 * `endTime` is empty. `useCountdown` supplies the value that `getTimeLeft` splits up.
 */
import {getTimeLeft} from '@/core/format/dates'

import {spacings} from '../theme/metrics'
import {View} from '../View'
import {CountdownCell} from './CountdownCell'
import {useCountdown} from './useCountdown'

export function CounterTimer({endTime}: {endTime: string}) {
  const {days, hours, minutes, seconds} = getTimeLeft(useCountdown(endTime))
  // Only after the hook, which has to run at every render, even while there is no end time.
  if (endTime === '') return null

  return (
    <View row role="timer" justifyContent="space-between" gap={spacings.space10}>
      <CounterSingle value={days} indicator="Hari" />
      <CounterSingle value={hours} indicator="Jam" />
      <CounterSingle value={minutes} indicator="Menit" />
      <CounterSingle value={seconds} indicator="Detik" />
    </View>
  )
}

export function CounterSingle({value, indicator}: {value: number; indicator: string}) {
  return (
    <CountdownCell
      value={String(value).padStart(2, '0')}
      valueType="fs14fw700Orange"
      unit={indicator}
      unitType="fs14fw700Orange"
    />
  )
}
