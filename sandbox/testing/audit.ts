/*
 * Compares the ledger and the product codes with the orders, bills, top-ups and withdrawals that
 * should explain them. Four generators yield checks, each a description with the value found and
 * the value due, and `audit` turns those that differ into sentences. An empty list means that
 * everything adds up. Nothing here changes the state.
 */
import {balanceAccount, balanceOf, storeAccount} from '../balance/ledger.ts'
import type {Account, LedgerLine} from '../balance/ledger.ts'
import {WITHDRAWAL} from '../balance/withdrawals/book.ts'
import {orderedProduct, STATUS, subtotalOf, type Order, type Status} from '../orders/model.ts'
import type {State} from '../state.ts'

/**
 * `['held', 5000, 3000]` is reported as "held: 5000 instead of 3000".
 */
type Check = [what: string, found: number, due: number]

/**
 * While an item has one of these statuses, its price must be in the `held` account.
 */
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

  // Only accounts that have paid something out are looked at, because no other account can fall
  // below zero.
  for (const account of new Set<Account>(ledger.map(line => line.from))) {
    if (account === 'outside' || account === 'house') continue
    // A balance of -500 gives 500 against 0 and is reported. A balance of 200 gives 0 and passes.
    yield [`overdraft of ${account}`, Math.max(0, -balanceOf(ledger, account)), 0]
  }
}

function* paymentChecks(state: State): Generator<Check> {
  for (const {code, status, total, to, kind} of state.bills) {
    // Lines that share the bill's code but have another receiver or kind don't count as its
    // payment.
    const payments = linesOf(state, code).filter(line => line.to === to && line.kind === kind)
    // An unpaid bill is due 0, so money that was booked too early is reported as well.
    yield [`paid for ${code}`, sumOf(payments), status === 'paid' ? total : 0]
  }
  for (const {bill, amount} of state.topUps) {
    // Counts only the lines of this bill. If a top-up of 100 is booked twice, it shows 200 instead
    // of 100.
    const credited = balanceOf(linesOf(state, bill.code), balanceAccount(bill.payerId))
    yield [`credited for ${bill.code}`, credited, bill.status === 'paid' ? amount : 0]
  }
  for (const {code, from, amount, status} of state.withdrawals) {
    // A withdrawal lowers the account, so the sign is turned to compare it with the positive
    // `amount`. A rejected one must come to 0, whether nothing was taken or all of it was
    // returned.
    const taken = -balanceOf(linesOf(state, code), from)
    yield [`taken for ${code}`, taken, status === WITHDRAWAL.rejected ? 0 : amount]
  }
}

function* orderChecks(state: State): Generator<Check> {
  for (const order of state.orders.book) {
    const lines = linesOf(state, order.code)
    // The overall `held` check can't see errors that cancel out, such as 500 too much on one order
    // and 500 too little on another. This one can.
    yield [`held for ${order.code}`, balanceOf(lines, 'held'), priceOf(order, ...UNSETTLED)]

    // An order can hold items of several stores, and each store must have earned the price of its
    // own finished items, no more.
    for (const storeId of new Set(order.items.map(item => item.storeId))) {
      const items = order.items.filter(item => item.storeId === storeId)
      const earned = balanceOf(lines, storeAccount(storeId))
      yield [`store ${storeId} earned on ${order.code}`, earned, priceOf({items}, STATUS.done)]
    }
  }
}

/** Each code of a store is in one place: in stock, reserved or sold. */
function* codeChecks(state: State): Generator<Check> {
  const {book, codeStock, knownCodes} = state.orders
  const items = book.flatMap(order => order.items)
  // Brings stock, sold codes and reserved codes into one shape, `productId` with `codes`. An item
  // appears twice, once for each of its two lists.
  const places = [
    ...Array.from(codeStock, ([productId, codes]) => ({productId, codes})),
    ...items,
    ...items.map(({productId, reservedCodes: codes}) => ({productId, codes})),
  ]
  const codesByStore = Map.groupBy(places, place => orderedProduct(state, place).storeId)
  for (const [id, ofStore] of codesByStore) {
    const found = ofStore.flatMap(place => place.codes)
    const known = knownCodes.get(id) ?? new Set()
    // The three checks need each other. With A and B known, finding A and A passes the count but
    // fails the second check; finding A and X passes both and fails only the third.
    yield [`codes of store ${id}`, found.length, known.size]
    yield [`different codes of store ${id}`, new Set(found).size, found.length]
    yield [`unknown codes of store ${id}`, found.filter(code => !known.has(code)).length, 0]
  }

  for (const {id, isInstant, stock} of state.catalogue.products.values()) {
    const codes = codeStock.get(id)
    // Products without an entry in `codeStock` are skipped, as there are no codes to compare their
    // stock with.
    if (isInstant && codes) yield [`stock of product ${id}`, stock, codes.length]
  }
}
