import {storeAccount} from '../balance/ledger.ts'
import type {Store} from '../catalogue/model.ts'
import {withThousands} from '../frame/formats.ts'
import {STATUS, timeOf, type Status} from '../orders/model.ts'
import {storeRating} from '../product/reviews.ts'
import {goodsOf, LOW_STOCK} from '../seller-products/shelf.ts'
import type {State} from '../state.ts'

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0)

/** The income from a store's finished sales in a month ("2025-03"), or of all time (""). */
const incomeOf = (state: State, store: Store, month: string) =>
  sum(
    state.ledger
      .filter(({kind, to}) => kind === 'sale' && to === storeAccount(store.id))
      .filter(({at}) => at.startsWith(month))
      .map(({amount}) => amount),
  )

/**
 * A store's figures for a month ("2025-03") or for all time (""). An item counts in the month in
 * which it got its present status. The stock, the rating and the total income are the same for
 * every month.
 */
export function figuresOf(state: State, store: Store, month: string) {
  const paidItems = state.orders.book
    .flatMap(order => order.items)
    .filter(item => item.storeId === store.id && timeOf(item, STATUS.processing))
  const itemsAt = (status: Status) =>
    paidItems.filter(item => item.status === status && timeOf(item, status)?.startsWith(month))
  const done = itemsAt(STATUS.done)
  const endedCount = done.length + itemsAt(STATUS.cancelled).length
  const stocks = goodsOf(state, store).map(product => product.stock)
  const income = incomeOf(state, store, '')

  return {
    pesanan_baru: itemsAt(STATUS.processing).length,
    menunggu_respon: String(itemsAt(STATUS.processing).length),
    diproses: String(itemsAt(STATUS.sent).length),
    komplain: String(itemsAt(STATUS.complained).length),
    produk_aktif: stocks.filter(stock => stock > 0).length,
    produk_habis: stocks.filter(stock => stock <= LOW_STOCK).length,
    rating: String(storeRating(state, store)),
    pendapatan_all: String(income),
    pendapatan_all_text: withThousands(income),
    pendapatan_perbulan_text: withThousands(incomeOf(state, store, month)),
    product_sold_text: withThousands(sum(done.map(item => item.qty))),
    persentase_sukses: endedCount ? Math.round((100 * done.length) / endedCount) : 100,
  }
}
