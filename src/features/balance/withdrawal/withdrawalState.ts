import {agreed, outcomeOf, type Answer} from '@/core/api/envelope'
import {reloadReads} from '@/core/query/queryClient'
import {derived, memberCell} from '@/core/state/cells'
import {inc} from '@/core/state/updaters'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {reloadStoreDashboard} from '@/features/seller-store/dashboard/storeDashboardState'

import {reloadBalances, tellUnknownOutcome} from '../outcome'
import {
  getWithdrawalList,
  postWithdrawal,
  withdrawSeller,
  type BankRecord,
  type DayRange,
  type WithdrawalRequest,
} from './api'
import {accountNumberOf} from './rules'

/** The amount that the member's first screen hands to the second; 0 when there is none. */
export const aTotalWithdrawal = memberCell('totalWithdrawal', 0)

/** Counts the member's accepted withdrawals: each empties the first screen, which lies below. */
export const aAcceptedWithdrawals = memberCell('acceptedWithdrawals', 0)

type BankAccount = {bank?: BankRecord; accountName: string; typedNumber: string}

export const aBankAccountForm = memberCell<BankAccount>('bankAccountForm', {
  accountName: '',
  typedNumber: '',
})

/** The member's request but for its PIN; nothing while a part of it is missing. */
export const sMemberWithdrawal = derived(get => {
  const {bank, accountName: accname, typedNumber} = get(aBankAccountForm)
  const rekening = accountNumberOf(typedNumber)
  const total = get(aTotalWithdrawal)
  const isWhole = bank && bank.id !== '0' && accname && rekening && total > 0
  return isWhole ? {bank: bank.id, accname, rekening, total} : undefined
})

const STORE_WITHDRAWALS = 'withdrawalListData'

export const withdrawalListSource = (range: DayRange) => ({
  key: [STORE_WITHDRAWALS, range.start, range.end] as const,
  fetch: () => getWithdrawalList(range),
})

export type Payer = 'member' | 'store'

const withdrawalTask: ExclusiveTask<[Payer, WithdrawalRequest, tell: (answer: Answer) => void]> =
  ({hasMemberLeft, set}) =>
  async (payer, request, tell) => {
    const answer = await (payer === 'store' ? withdrawSeller(request) : postWithdrawal(request))
    if (hasMemberLeft()) return
    const outcome = outcomeOf(answer)

    if (outcome === 'unknown') tellUnknownOutcome()
    else tell(answer)
    if (outcome === 'agreed') reloadBalances()
    if (outcome === 'agreed' && payer === 'member') set(aAcceptedWithdrawals, inc)
    if (outcome !== 'refused' && payer === 'store') {
      void reloadStoreDashboard()
      void reloadReads(STORE_WITHDRAWALS)
    }
    return agreed(answer)
  }

/** `tell` hears the server's yes or no. A lost reply is announced by the task itself. */
export const DoWithdrawal = () => useExclusiveTask('withdraw', withdrawalTask)
