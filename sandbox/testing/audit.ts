import {balanceAccount, balanceOf, storeAccount} from '../balance/ledger.ts'
import type {Account, LedgerLine} from '../balance/ledger.ts'
import {WITHDRAWAL} from '../balance/withdrawals/book.ts'
import {STATUS, subtotalOf, type Order, type Status} from '../orders/model.ts'
import type {State} from '../state.ts'

type Check = [what: string, found: number, due: number]

const UNSETTLED: Status[] = [STATUS.processing, STATUS.sent, STATUS.complained]

/**
 * Lists in words what does not add up. A ledger's lines always sum to zero, so they are checked
 * against the orders, bills and withdrawals that caused them.
 */
export const audit = (state: State) =>
  [...accountChecks(state), ...paymentChecks(state), ...orderChecks(state), ...codeChecks(state)]
    .filter(([, found, due]) => found !== due)
    .map(([what, found, due]) => `${what}: ${found} instead of ${due}`)

const sumOf = (lines: LedgerLine[]) => lines.reduce((sum, {amount}) => sum + amount, 0)

const linesOf = ({ledger}: State, code: string) => ledger.filter(line => line.reference === code)

const priceOf = ({items}: Pick<Order, 'items'>, ...statuses: Status[]) =>
  subtotalOf(items.filter(item => statuses.includes(item.status)))

function* accountChecks({ledger, orders}: State): Generator<Check> {
  const items = orders.book.flatMap(order => order.items)
  yield ['held', balanceOf(ledger, 'held'), priceOf({items}, ...UNSETTLED)]

  for (const account of new Set<Account>(ledger.map(line => line.from))) {
    if (account === 'outside' || account === 'house') continue
    yield [`overdraft of ${account}`, Math.max(0, -balanceOf(ledger, account)), 0]
  }
}

function* paymentChecks(state: State): Generator<Check> {
  for (const {code, status, total, to, kind} of state.bills) {
    const payments = linesOf(state, code).filter(line => line.to === to && line.kind === kind)
    yield [`paid for ${code}`, sumOf(payments), status === 'paid' ? total : 0]
  }
  for (const {bill, amount} of state.topUps) {
    const credited = balanceOf(linesOf(state, bill.code), balanceAccount(bill.payerId))
    yield [`credited for ${bill.code}`, credited, bill.status === 'paid' ? amount : 0]
  }
  for (const {code, from, amount, status} of state.withdrawals) {
    const taken = -balanceOf(linesOf(state, code), from)
    yield [`taken for ${code}`, taken, status === WITHDRAWAL.rejected ? 0 : amount]
  }
}

function* orderChecks(state: State): Generator<Check> {
  for (const order of state.orders.book) {
    const lines = linesOf(state, order.code)
    yield [`held for ${order.code}`, balanceOf(lines, 'held'), priceOf(order, ...UNSETTLED)]

    for (const storeId of new Set(order.items.map(item => item.storeId))) {
      const items = order.items.filter(item => item.storeId === storeId)
      const earned = balanceOf(lines, storeAccount(storeId))
      yield [`store ${storeId} earned on ${order.code}`, earned, priceOf({items}, STATUS.done)]
    }
  }
}

/** A code that came in is on sale, sold, withdrawn, or set aside for an order that waits. */
function* codeChecks({orders}: State): Generator<Check> {
  const {book, codeIntake, codeRecords, codeStock} = orders
  const instantItems = book.flatMap(order => order.items).filter(item => item.isInstant)

  for (const [id, onSale] of codeStock) {
    const cameIn = codeIntake.filter(({productId}) => productId === id).map(({code}) => code)
    const items = instantItems.filter(({productId}) => productId === id)
    const withdrawn = codeRecords.filter(one => one.productId === id && one.reason !== undefined)
    const found = [
      ...onSale,
      ...items.flatMap(item => item.codes),
      ...withdrawn.map(one => one.code),
    ]
    const setAside = items.reduce(
      (sum, one) => sum + (one.status === STATUS.waiting ? one.qty : 0),
      0,
    )

    yield [`codes of product ${id}`, found.length + setAside, cameIn.length]
    yield [`different codes of product ${id}`, new Set(found).size, found.length]
    yield [`unknown codes of product ${id}`, found.filter(code => !cameIn.includes(code)).length, 0]
  }
}
