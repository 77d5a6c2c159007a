import {useState} from 'react'

import {amountOf} from './rules'

type Choice = {value: number; by?: 'typing' | 'all'}

export type AmountChoice = ReturnType<typeof useAmount>

/** The amount of a withdrawal, always in whole rupiah: typed, or all of the balance. */
export function useAmount(balance: number) {
  const [{value, by}, choose] = useState<Choice>({value: 0})
  const wholeBalance = Math.max(0, Math.floor(balance))
  // A balance that has changed since takes the tick away, never the amount that was seen.
  const isAll = by === 'all' && value === wholeBalance

  return {
    value,
    isAll,
    isTyped: by === 'typing',
    type: (text: string) => choose({value: amountOf(text), by: 'typing'}),
    toggleAll: () => choose(isAll ? {value: 0} : {value: wholeBalance, by: 'all'}),
  }
}
