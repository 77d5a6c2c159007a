import {useState} from 'react'

import {today} from '@/core/format/dates'
import {useNow} from '@/core/hooks/useNow'

import {lastWeek, type BalanceRange} from './range'

/** The days that a history lists: from a week ago until today, unless the member chooses others. */
export function useBalanceRange() {
  const week = lastWeek(useNow(today))
  const [chosen, choose] = useState<BalanceRange>()
  return {range: chosen ?? week, choose}
}
