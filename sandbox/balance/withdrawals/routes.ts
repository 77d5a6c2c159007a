/*
 * Takes requests to withdraw a member's or a store's balance, and lists the banks and a store's
 * past withdrawals. Both kinds of request read the form and check the PIN in readRequest, settle
 * the destination by their own rules, and meet in accept, which checks the amount and books the
 * withdrawal. The money leaves the balance at once, while the paid status follows after REVIEW_MS.
 */
import {checkPin} from '../../account/pinRoutes.ts'
import {addressOf, createArea, type Call} from '../../frame/area.ts'
import {ok, refuse} from '../../frame/envelope.ts'
import {flipDate, serverTime, withThousands} from '../../frame/formats.ts'
import {oneOf, readMultipart, readQuery} from '../../frame/read.ts'
import {requireMember} from '../../frame/session.ts'
import {ownStore} from '../../seller-products/shelf.ts'
import {payoutAccountOf} from '../../seller-store/registration/state.ts'
import {balanceAccount, balanceOf, storeAccount, type Account} from '../ledger.ts'
import {bankLogoPath, BANKS, type BankAccount} from './banks.ts'
import {payOut, pendingTotalOf, withdraw, WITHDRAWAL, withdrawalsOf} from './book.ts'

const MIN_AMOUNT = 20_000
const REVIEW_MS = 60_000

export const withdrawalRoutes = createArea()

withdrawalRoutes.get('/marketplace/bank', c => {
  requireMember(c)
  readQuery(c, [])
  const rows = BANKS.map(bank => ({
    id: bank.id,
    name: bank.name,
    logo: addressOf(c, bankLogoPath(bank)),
    withdraw_fee_text: withThousands(bank.fee),
  }))
  return ok(c, rows)
})

withdrawalRoutes.post('/marketplace/withdraw', c => {
  const {member, bank, holder, number, amount} = readRequest(c)
  // Here bank is an id from the bank list, while the store route below compares it with a bank's
  // name.
  const {name} = BANKS.find(({id}) => id === bank) ?? refuse('Bank tidak ditemukan')
  if (!holder.trim() || !/^\d{6,20}$/.test(number)) refuse('Rekening tujuan tidak valid')
  return accept(c, balanceAccount(member.id), {bankName: name, holder, number}, amount)
})

withdrawalRoutes.post('/marketplace/withdraw/store', c => {
  const {state} = c.var
  const {member, bank, holder, number, amount} = readRequest(c)
  const from = storeAccount(ownStore(c).id)
  const to = payoutAccountOf(state, member)
  if (bank !== to.bankName || holder !== to.holder || number !== to.number) {
    refuse('Rekening tidak sesuai dengan rekening pencairan toko')
  }
  if (pendingTotalOf(state, from) > 0) refuse('Penarikan sebelumnya masih diproses')
  // A rejected withdrawal doesn't use up the day. One already paid does, and the check for pending
  // ones above would let it through.
  const hasOneToday = withdrawalsOf(state, from).some(
    ({at, status}) => status !== WITHDRAWAL.rejected && dayOf(at) === dayOf(serverTime()),
  )
  if (hasOneToday) refuse('Toko hanya dapat melakukan pencairan saldo 1x dalam 1 hari')
  return accept(c, from, to, amount)
})

withdrawalRoutes.get('/marketplace/withdraw/list', c => {
  const account = storeAccount(ownStore(c).id)
  const query = readQuery(c, ['type'], ['startdate', 'enddate'])
  oneOf(query, 'type', ['Store'])
  const [start, end] = [readDay(query.startdate), readDay(query.enddate)]

  // Both days are included, and a missing one leaves that side open.
  const rows = withdrawalsOf(c.var.state, account)
    .filter(({at}) => (!start || dayOf(at) >= start) && (!end || dayOf(at) <= end))
    .map(({code, at, amount, status}) => ({
      type: 'Penarikan Saldo Toko',
      code,
      created_date: flipDate(at),
      total_all: amount,
      status,
    }))
  // The rows are a new array, so reversing them in place leaves the state's list oldest first.
  return ok(c, rows.reverse())
})

function readRequest(c: Call) {
  const member = requireMember(c)
  const fields = readMultipart(c, ['bank', 'accname', 'rekening', 'total', 'pin'])
  // Fifteen digits stay below 2^53, so Number gives the exact amount. The pattern also keeps out
  // 'NaN', which would slip through both comparisons in accept.
  if (!/^\d{1,15}$/.test(fields.total)) refuse('Field "total" must be decimal digits', 400)
  checkPin(member, fields.pin, 'PIN yang Anda masukkan salah')
  const {bank, accname: holder, rekening: number} = fields
  return {member, bank, holder, number, amount: Number(fields.total)}
}

function accept(c: Call, from: Account, to: BankAccount, amount: number) {
  const {state} = c.var
  if (amount < MIN_AMOUNT) refuse('Minimal penarikan Rp 20.000')
  if (amount > balanceOf(state.ledger, from)) refuse('Saldo tidak mencukupi')
  const withdrawal = withdraw(state, {from, to, amount})
  // payOut changes only a withdrawal that is still waiting, so one that was rejected or held in
  // the meantime keeps its status.
  state.otherSide.later(() => payOut(withdrawal), REVIEW_MS)
  return ok(c, null, 'Permintaan penarikan saldo berhasil dikirim')
}

const dayOf = (time: string) => time.slice(0, 10)

/**
 * The query has the day first, and flipDate turns it around so that it compares as text with
 * dayOf.
 */
function readDay(day: string | undefined) {
  if (day === undefined) return undefined
  return /^\d\d-\d\d-\d{4}$/.test(day) ? flipDate(day) : refuse('A date must be DD-MM-YYYY', 400)
}
