import {agreed, outcomeOf, type Answer} from '@/core/api/envelope'
import {aDashboardData} from '@/core/member/cells'
import {reloadReads} from '@/core/query/queryClient'
import type {DashboardData} from '@/core/member/types'
import {cellField, derived, memberCell, readCell, type Setter} from '@/core/state/cells'
import {memberCellFamily} from '@/core/state/families'
import {nextMoment, withAnswer} from '@/core/state/newest'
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
import {accountNumberOf, amountProblem} from './rules'

export type Payer = 'member' | 'store'

type Draft = {
  amount: {value: number; by?: 'typing' | 'all'}
  /** The member's choice. A store's money goes to its payout account. */
  account: {bank?: BankRecord; accountName: string; typedNumber: string}
}

const EMPTY_DRAFT: Draft = {amount: {value: 0}, account: {accountName: '', typedNumber: ''}}

const afDraft = memberCellFamily<Payer, Draft>('withdrawalDraft', EMPTY_DRAFT)

export const aWithdrawalAmount = {
  member: cellField(afDraft('member'), 'amount'),
  store: cellField(afDraft('store'), 'amount'),
}
export const aBankAccountForm = cellField(afDraft('member'), 'account')

/** The wallet as it was before the last withdrawal. The next one does not go by it. */
const aOutdatedWallet = memberCell<DashboardData | null>('outdatedWallet', null)

export const sWallet = derived(get => {
  const wallet = get(aDashboardData)
  return wallet === get(aOutdatedWallet) ? null : wallet
})

/** The member's amount; 0 for one that the balance does not allow. */
export const sMemberAmount = derived(get => {
  const {value} = get(aWithdrawalAmount.member)
  const wallet = get(sWallet)
  return wallet && amountProblem(value, wallet.saldo) ? 0 : value
})

/** The member's request but for its PIN; nothing while a part of it is missing. */
export const sMemberWithdrawal = derived(get => {
  const {bank, accountName: accname, typedNumber} = get(aBankAccountForm)
  const rekening = accountNumberOf(typedNumber)
  const total = get(sMemberAmount)
  const isWhole = bank && bank.id !== '0' && accname && rekening && total > 0
  return isWhole ? {bank: bank.id, accname, rekening, total} : undefined
})

const STORE_WITHDRAWALS = 'withdrawalListData'

export const withdrawalListSource = (range: DayRange) => ({
  key: [STORE_WITHDRAWALS, range.start, range.end] as const,
  fetch: () => getWithdrawalList(range),
})

const withdrawalTask: ExclusiveTask<[Payer, WithdrawalRequest, tell: (answer: Answer) => void]> =
  ({hasMemberLeft, set, reset}) =>
  async (payer, request, tell) => {
    const answer = await (payer === 'store' ? withdrawSeller(request) : postWithdrawal(request))
    if (hasMemberLeft()) return
    const outcome = outcomeOf(answer)

    if (outcome === 'unknown') tellUnknownOutcome()
    else tell(answer)
    if (outcome === 'refused') return

    reset(afDraft(payer))
    if (payer === 'member') outdateWallet(set)
    await Promise.all([reloadBalances(), payer === 'store' && reloadStore()])
    return agreed(answer)
  }

/** The next withdrawal waits for a balance that is asked for from now on. */
function outdateWallet(set: Setter) {
  const held = readCell(aDashboardData)
  const outdated = held && withAnswer(held, held, nextMoment())
  set(aDashboardData, outdated)
  set(aOutdatedWallet, outdated)
}

const reloadStore = () => Promise.all([reloadStoreDashboard(), reloadReads(STORE_WITHDRAWALS)])

/** `tell` hears the server's yes or no. A lost reply is announced by the task itself. */
export const DoWithdrawal = () => useExclusiveTask('withdraw', withdrawalTask)
