/*
 * Turns the ledger lines that touch a store's account into rows for the store's history, with a
 * label and some HTML for each. The direction of a line decides its tab and its kind decides most
 * of the wording; a sale is traced back to the item sold.
 */
import {escapeHtml, flipDate, withThousands} from '../../frame/formats.ts'
import {subtotalOf} from '../../orders/model.ts'
import type {State} from '../../state.ts'
import {storeAccount, type LedgerLine} from '../ledger.ts'

/**
 * The history of a store's balance, one row for each ledger line. The fee is always 0, since the
 * sandbox takes none from stores.
 */
export function storeMovements(state: State, storeId: string) {
  const account = storeAccount(storeId)

  return state.ledger
    .filter(({from, to}) => from === account || to === account)
    .map((line, index) => {
      const isIncoming = line.to === account
      const [description, words] = describe(state, storeId, line, isIncoming)
      // The id counts the store's lines from the oldest, before a tab or day is chosen, so a row
      // keeps its id as the ledger grows.
      const row = {
        id: String(1 + index),
        description,
        description_text: `<div>${words}</div><div>Kode: <span>${line.reference}</span></div>`,
        created: flipDate(line.at),
        value_text: withThousands(line.amount),
        fee_text: '0',
        sisa_text: withThousands(line.amount),
      }
      return {at: line.at, sorter: isIncoming ? 'paid' : 'withdraw', row}
    })
}

function describe(state: State, storeId: string, line: LedgerLine, isIncoming: boolean) {
  if (line.kind === 'sale') return ['Paid', escapeHtml(goodsOf(state, storeId, line))]
  if (line.kind === 'refund') return ['Refund', 'Penarikan saldo dibatalkan']
  if (line.kind === 'topUp') return [isIncoming ? 'Topup' : 'Withdraw', 'Penyesuaian saldo toko']
  return ['Store Withdrawal', 'Penarikan ke rekening toko']
}

function goodsOf(state: State, storeId: string, {reference, amount}: LedgerLine) {
  // A sale line names only its order, so the item is looked up as one from this store whose
  // subtotal equals the amount.
  const item = state.orders.book
    .find(order => order.code === reference)
    ?.items.find(each => each.storeId === storeId && subtotalOf([each]) === amount)
  return item ? `${item.qty} × ${item.name}` : 'Penjualan'
}
