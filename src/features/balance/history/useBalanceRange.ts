import {useState} from 'react'

import {today} from '@/core/format/dates'
import {useNow} from '@/core/hooks/useNow'

import {lastWeek, type BalanceRange} from './range'

/** The days that a history lists. Until the member chooses some, they end with today. */
export function useBalanceRange() {
  const week = lastWeek(useNow(today))
  const [chosen, choose] = useState<BalanceRange>()
  return {range: chosen ?? week, choose}
}
