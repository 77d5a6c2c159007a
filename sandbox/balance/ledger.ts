import {serverTime} from '../frame/formats.ts'

/**
 * Where money can be. "held" is what buyers have paid and stores have not earned yet. "house" is
 * the marketplace: it takes the fees and pays for promos. "outside" stands for every bank and
 * e-wallet.
 */
export type Account = `${'balance' | 'points' | 'store'}:${string}` | 'held' | 'house' | 'outside'

/** The member's money, which the app calls "Do Zevi". */
export const balanceAccount = (memberId: string): Account => `balance:${memberId}`
/** The member's points, which the app calls "Di Vevir". A point is worth a rupiah. */
export const pointsAccount = (memberId: string): Account => `points:${memberId}`
export const storeAccount = (storeId: string): Account => `store:${storeId}`

export type LedgerLine = {
  from: Account
  to: Account
  /** Whole rupiah, above 0. */
  amount: number
  kind:
    | 'topUp'
    | 'purchase'
    | 'fee'
    | 'promo'
    | 'cashback'
    | 'sale'
    | 'refund'
    | 'reward'
    | 'withdrawal'
  /** The code of the order, top-up or withdrawal that the line belongs to. */
  reference: string
  at: string
}

/** Oldest first. Lines are only ever added, and every balance is the sum of its lines. */
export type Ledger = LedgerLine[]

export const balanceOf = (ledger: Ledger, account: Account) =>
  ledger.reduce(
    (sum, {from, to, amount}) =>
      sum + (to === account ? amount : 0) - (from === account ? amount : 0),
    0,
  )

/**
 * Moves money. The caller has checked the balance, so an overdraft is a bug in the sandbox and
 * throws.
 */
export function transfer(ledger: Ledger, line: Omit<LedgerLine, 'at'>, at = serverTime()) {
  const {from, amount} = line
  if (!Number.isInteger(amount) || amount < 0) throw new Error(`${amount} is no amount of money`)
  const isBottomless = from === 'outside' || from === 'house'
  if (!isBottomless && balanceOf(ledger, from) < amount) throw new Error(`"${from}" is overdrawn`)
  if (amount > 0) ledger.push({...line, at})
}

/** Adds or takes money so that the account has exactly `amount`. For seeds and tests. */
export function setBalance(ledger: Ledger, account: Account, amount: number, at?: string) {
  const missing = amount - balanceOf(ledger, account)
  const [from, to]: [Account, Account] = missing > 0 ? ['outside', account] : [account, 'outside']
  const reference = `TOP${1001 + ledger.length}`
  transfer(ledger, {from, to, amount: Math.abs(missing), kind: 'topUp', reference}, at)
}
