import {useEffect} from 'react'

import {resetCell} from '@/core/state/cells'
import {useCell} from '@/core/state/useCell'

import {aWithdrawalAmount, type Payer} from './withdrawalState'

export type AmountChoice = ReturnType<typeof useAmount>

/** The amount of a withdrawal in whole rupiah: a typed one, or the whole balance. */
export function useAmount(payer: Payer, balance: number) {
  const aAmount = aWithdrawalAmount[payer]
  const [{value, by}, choose] = useCell(aAmount)
  const wholeBalance = Math.max(0, Math.floor(balance))
  // If the balance has changed since "Tarik Semua" ("withdraw all") was ticked, the tick
  // disappears, but the amount stays.
  const isAll = by === 'all' && value === wholeBalance
  useEffect(() => () => resetCell(aAmount), [aAmount])

  return {
    value,
    isAll,
    isTyped: by === 'typing',
    type: (typed: number | null) => choose({value: typed ?? 0, by: 'typing'}),
    toggleAll: () => choose(isAll ? {value: 0} : {value: wholeBalance, by: 'all'}),
  }
}
