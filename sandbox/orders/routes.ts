import {addressOf, createArea} from '../frame/area.ts'
import {ok} from '../frame/envelope.ts'
import {requireMember} from '../frame/session.ts'

export const orderRoutes = createArea()

orderRoutes.get('/member/unreviewtransaction', c => {
  const member = requireMember(c)
  const rows = c.var.state.orders.unreviewed
    .filter(order => order.buyerId === member.id)
    .map(order => ({
      transaction_code: order.code,
      variation_name: order.variation,
      variation_thumbnail: addressOf(c, `/uploads/scenes/${order.code}.svg`),
      brand_name: order.brand,
    }))
  return ok(c, rows)
})
