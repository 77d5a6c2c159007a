import {useState} from 'react'

import {useToday} from '@/core/hooks/useToday'

import {lastWeek, type BalanceRange} from './range'

/** The days that a history lists. Until the member chooses some, they end with today. */
export function useBalanceRange() {
  const week = lastWeek(useToday())
  const [chosen, choose] = useState<BalanceRange>()
  return {range: chosen ?? week, choose}
}
