import {agreed, GENERAL_FAILURE, outcomeOf, type Answer} from '@/core/api/envelope'
import {toCurrency} from '@/core/format/money'
import {getDashboard} from '@/core/member/api'
import {aDashboardData, sToken} from '@/core/member/cells'
import {holdRecord} from '@/core/member/tasks'
import {reloadReads} from '@/core/query/queryClient'
import type {DashboardData} from '@/core/member/types'
import {showSnackbar} from '@/core/snackbar'
import {cellField, derived, memberCell, readCell, writeCell, type Setter} from '@/core/state/cells'
import {memberCellFamily} from '@/core/state/families'
import {nextMoment, withAnswer} from '@/core/state/newest'
import type {TaskStore} from '@/core/tasks/runTask'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {reloadStoreDashboard} from '@/features/seller-store/dashboard/storeDashboardState'
import {UNKNOWN_NOTICE_MS} from '@/shared/payment/road/payTask'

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
  /** Only for a member's own withdrawal. A store's money always goes to its payout account. */
  account: {bank?: BankRecord; accountName: string; typedNumber: string}
}

const EMPTY_DRAFT: Draft = {amount: {value: 0}, account: {accountName: '', typedNumber: ''}}

const afDraft = memberCellFamily<Payer, Draft>('withdrawalDraft', EMPTY_DRAFT)

export const aWithdrawalAmount = {
  member: cellField(afDraft('member'), 'amount'),
  store: cellField(afDraft('store'), 'amount'),
}
export const aBankAccountForm = cellField(afDraft('member'), 'account')

/** The balances from before the last withdrawal. `sWallet` is null until newer ones have loaded. */
const aOutdatedWallet = memberCell<DashboardData | null>('outdatedWallet', null)

export const sWallet = derived(get => {
  const wallet = get(aDashboardData)
  return wallet === get(aOutdatedWallet) ? null : wallet
})

/**
 * Kept only after a withdrawal without an answer: the balances that the member saw last. If they
 * have changed since, that withdrawal was probably carried out.
 */
const aSeenWallet = memberCell<DashboardData | null>('seenWallet', null)

export const noteSeenWallet = (wallet: DashboardData) =>
  writeCell(aSeenWallet, seen => seen && wallet)

/** The amount that the member wants to withdraw, or 0 if the balance doesn't allow it. */
export const sMemberAmount = derived(get => {
  const {value} = get(aWithdrawalAmount.member)
  const wallet = get(sWallet)
  return wallet && amountProblem(value, wallet.saldo) ? 0 : value
})

/** The withdrawal that the member has entered, once nothing but the PIN is missing. */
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
  cells => async (payer, request, tell) => {
    if (payer === 'member' && !(await checkWalletAsSeen(cells))) return
    const answer = await (payer === 'store' ? withdrawSeller(request) : postWithdrawal(request))
    if (cells.hasMemberLeft()) return
    const outcome = outcomeOf(answer)

    if (outcome === 'unknown') tellUnknownOutcome()
    else tell(answer)
    if (outcome === 'refused') return

    cells.reset(afDraft(payer))
    if (payer === 'member') outdateWallet(cells.set, outcome === 'unknown')
    await Promise.all([reloadBalances(), payer === 'store' && reloadStore()])
    return agreed(answer)
  }

/**
 * Prevents a double withdrawal: after one without an answer, the next is sent only if the balances
 * are still the same.
 */
async function checkWalletAsSeen({set, snapshot, hasMemberLeft}: TaskStore) {
  const seen = snapshot(aSeenWallet)
  if (!seen) return true
  const wallet = await holdRecord(set, aDashboardData, getDashboard(snapshot(sToken)))
  if (hasMemberLeft()) return false

  const isSame = wallet?.saldo === seen.saldo && wallet.withdraw_text === seen.withdraw_text
  if (isSame) return true
  if (wallet) set(aSeenWallet, wallet)
  showSnackbar(wallet ? changedText(wallet) : GENERAL_FAILURE, UNKNOWN_NOTICE_MS)
  return false
}

const changedText = ({saldo_text, withdraw_text}: DashboardData) =>
  `Permintaan ini belum dikirim. Penarikan sebelumnya mungkin sudah diproses: saldo kamu kini ${toCurrency(saldo_text || 0)}, dan ${toCurrency(withdraw_text || 0)} menunggu pencairan. Kirim lagi hanya jika ingin menarik dana sekali lagi.`

/** Marks the wallet as outdated, so that the next withdrawal waits for a new balance. */
function outdateWallet(set: Setter, isUnanswered: boolean) {
  const held = readCell(aDashboardData)
  const outdated = held && withAnswer(held, held, nextMoment())
  set(aDashboardData, outdated)
  set(aOutdatedWallet, outdated)
  set(aSeenWallet, isUnanswered ? outdated : null)
}

const reloadStore = () => Promise.all([reloadStoreDashboard(), reloadReads(STORE_WITHDRAWALS)])

export const DoWithdrawal = () => useExclusiveTask('withdraw', withdrawalTask)
