/*
 * Lets a store see how it stands with each label and apply for it. Both labels get the same pair
 * of routes from one loop. An application needs a store that never applied and that meets the
 * sales and review minimums; it then waits until a delayed callback grants it.
 */
import type {Store} from '../../catalogue/model.ts'
import {createArea} from '../../frame/area.ts'
import {ok, refuse} from '../../frame/envelope.ts'
import {readQuery} from '../../frame/read.ts'
import {averageStars, reviewsOfStore} from '../../product/reviews.ts'
import {successPercent} from '../../product/views.ts'
import {goodsOf, ownStore} from '../../seller-products/shelf.ts'
import type {State} from '../../state.ts'
import {REQUEST, standingOf} from './standing.ts'

const MIN_SALES = 50
const MIN_SUCCESS_PERCENT = 90
const ADMIN_TAKES_MS = 20_000

const LABELS = [
  {label: 'instant', path: '/store/instant', field: 'instant'},
  {label: 'kilat', path: '/store/tenminutes', field: 'tenmin'},
] as const

/** A store's requests for the Instant and Proses Kilat labels. */
export const labelRoutes = createArea()

for (const {label, path, field} of LABELS) {
  labelRoutes.get(`${path}/storeperformance`, c => {
    const store = ownStore(c)
    readQuery(c, [])
    const {status, reason} = standingOf(c.var.state, store, label)
    return ok(c, {
      [`${field}_status`]: status,
      [`${field}_reject_reason`]: reason,
      ...performanceOf(c.var.state, store),
    })
  })

  labelRoutes.post(`${path}/apply`, c => {
    const {state} = c.var
    const store = ownStore(c)
    // This is the object kept in the state, so writing to `status` is enough to store the request,
    // and the callback below sees later changes to it.
    const standing = standingOf(state, store, label)
    // Any earlier request blocks a new one, even a rejected one.
    if (standing.status !== REQUEST.none) refuse('Tokomu sudah pernah mengajukan fitur ini')
    if (!performanceOf(state, store).iseligible) refuse('Tokomu belum memenuhi syarat')

    standing.status = REQUEST.waiting
    state.otherSide.later(() => {
      // The status may have changed during the wait, and only a request that is still waiting may
      // be granted.
      if (standing.status === REQUEST.waiting) standing.status = REQUEST.granted
    }, ADMIN_TAKES_MS)
    return ok(c, null, 'Permintaan kamu akan segera ditinjau oleh admin')
  })
}

/**
 * Whether a store has sold enough, and with good enough reviews, to get a label. The sales are
 * counted by the products' own totals, since the sandbox keeps only the latest orders.
 */
function performanceOf(state: State, store: Store) {
  // Removed variations are no longer among the goods, so their sales don't count. Both limits are
  // inclusive: 50 sales at 90 percent are enough, 49 are not.
  const sales = goodsOf(state, store).reduce((sum, product) => sum + product.sold, 0)
  const percent = successPercent(averageStars(reviewsOfStore(state, store)))
  return {
    jumlah_transaksi: sales,
    persentase_sukses: percent,
    iseligible: sales >= MIN_SALES && percent >= MIN_SUCCESS_PERCENT,
  }
}
