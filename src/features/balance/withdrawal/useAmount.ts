import {useEffect} from 'react'

import {resetCell} from '@/core/state/cells'
import {useCell} from '@/core/state/useCell'

import {amountOf} from './rules'
import {aWithdrawalAmount, type Payer} from './withdrawalState'

export type AmountChoice = ReturnType<typeof useAmount>

/**
 * The amount of a withdrawal, always in whole rupiah: typed, or all of the balance. It goes with the
 * form that calls this, or with the withdrawal that has taken it along.
 */
export function useAmount(payer: Payer, balance: number) {
  const aAmount = aWithdrawalAmount[payer]
  const [{value, by}, choose] = useCell(aAmount)
  const wholeBalance = Math.max(0, Math.floor(balance))
  // A balance that has changed since takes the tick away, never the amount that was seen.
  const isAll = by === 'all' && value === wholeBalance
  useEffect(() => () => resetCell(aAmount), [aAmount])

  return {
    value,
    isAll,
    isTyped: by === 'typing',
    type: (text: string) => choose({value: amountOf(text), by: 'typing'}),
    toggleAll: () => choose(isAll ? {value: 0} : {value: wholeBalance, by: 'all'}),
  }
}
