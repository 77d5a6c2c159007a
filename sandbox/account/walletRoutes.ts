/*
 * Answers with a member's balance, points, pending withdrawals and order totals, computed anew
 * from the sandbox's state for each request.
 */
import {balanceAccount, balanceOf, pointsAccount} from '../balance/ledger.ts'
import {pendingTotalOf} from '../balance/withdrawals/book.ts'
import {createArea} from '../frame/area.ts'
import {ok} from '../frame/envelope.ts'
import {withThousands} from '../frame/formats.ts'
import {requireMember} from '../frame/session.ts'
import {ordersOf} from '../orders/book.ts'
import {STATUS} from '../orders/model.ts'

export const walletRoutes = createArea()

walletRoutes.get('/member', c => {
  const {state} = c.var
  const member = requireMember(c)
  const balance = balanceOf(state.ledger, balanceAccount(member.id))
  const points = balanceOf(state.ledger, pointsAccount(member.id))
  // Both order figures start from paid orders. With paid bills of 10000 and 5000, and only the
  // first order done, the answer has `1` finished order and a sum of `15000`.
  const paid = ordersOf(state, member.id).filter(order => order.bill.status === 'paid')
  // A single unfinished item keeps its whole order out of the count.
  const finished = paid.filter(order => order.items.every(item => item.status === STATUS.done))
  return ok(c, {
    saldo: balance,
    saldo_text: withThousands(balance),
    point: points,
    point_text: withThousands(points),
    topup_stat: '1',
    withdraw_text: withThousands(pendingTotalOf(state, balanceAccount(member.id))),
    transaksi_selesai: String(finished.length),
    jumlah_transaksi: String(paid.reduce((sum, order) => sum + order.bill.total, 0)),
  })
})
