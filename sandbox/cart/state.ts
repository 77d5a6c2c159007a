/*
 * Holds the baskets in one array that its functions share. `of` finds a member's basket of a kind
 * or creates it, so reading can also add one.
 */
import {demoAccounts} from '../account/demoAccounts.ts'
import {createBasket, type Basket, type Line} from './basket.ts'
import {demoCart} from './seed.ts'

export type NewLine = Pick<Line, 'productId'> & Partial<Omit<Line, 'id'>>

export function createCartState() {
  const baskets: Basket[] = []
  let lastLineId = 40

  function of(memberId: string, kind: Basket['kind'] = 'cart') {
    const found = baskets.find(basket => basket.memberId === memberId && basket.kind === kind)
    if (found) return found
    const basket = createBasket(memberId, kind)
    baskets.push(basket)
    return basket
  }

  // `details` comes last and so overrides the defaults. The five demo lines get the ids 41 to 45.
  const newLine = (details: NewLine): Line => ({
    id: String(++lastLineId),
    qty: 1,
    note: '',
    isChecked: true,
    ...details,
  })

  /** Replaces a basket by a new one with these lines. */
  function fill(memberId: string, lines: NewLine[], kind: Basket['kind'] = 'cart') {
    const afresh = createBasket(memberId, kind, lines.map(newLine))
    // `of` adds a missing basket first. Otherwise `indexOf` could give -1, and `splice` would
    // replace the last basket.
    baskets.splice(baskets.indexOf(of(memberId, kind)), 1, afresh)
    return afresh
  }

  fill(demoAccounts.buyer.id, demoCart)
  return {baskets, of, newLine, fill}
}
