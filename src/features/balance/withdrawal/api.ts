import {apiClient} from '@/core/api/clients'
import {MP_BANK, MP_WITHDRAW, MP_WITHDRAW_LIST, STORE_WITHDRAW} from '@/core/api/endpoints'
import {send} from '@/core/api/send'
import {each, flag, id, list, number, record, text, type Shaped} from '@/core/api/shape'

const bankShape = record({id, ...each(text, 'name', 'logo', 'withdraw_fee_text')})
/** A bank or an e-wallet. */
export type BankRecord = Shaped<typeof bankShape>

export const fetchBankList = () => send(apiClient, {path: MP_BANK, expects: list(bankShape)})

/** What is sent to withdraw the member's own balance or the balance of their store. */
export type WithdrawalRequest = {
  /** The bank's id for a member, its name for a store. */
  bank: string
  accname: string
  rekening: string
  /** Whole rupiah. */
  total: number
  pin: string
}

/** The server wants the five fields in this order. */
const sendWithdrawal = (path: string, {bank, accname, rekening, total, pin}: WithdrawalRequest) =>
  send(apiClient, {path, form: {bank, accname, rekening, total, pin}, onFailure: 'outcome'})

export const postWithdrawal = (request: WithdrawalRequest) => sendWithdrawal(MP_WITHDRAW, request)

export const withdrawSeller = (request: WithdrawalRequest) =>
  sendWithdrawal(STORE_WITHDRAW, request)

const withdrawalRowShape = record({
  ...each(text, 'type', 'code', 'created_date'),
  total_all: number,
  status: flag,
})
export type SellerWithdrawalRow = Shaped<typeof withdrawalRowShape>

/** Days as "DD-MM-YYYY". */
export type DayRange = {start?: string; end?: string}

export const getWithdrawalList = ({start, end}: DayRange) =>
  send(apiClient, {
    path: MP_WITHDRAW_LIST,
    query: {type: 'Store', ...(start && {startdate: start}), ...(end && {enddate: end})},
    expects: list(withdrawalRowShape),
  })
