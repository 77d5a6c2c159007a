import {rowOf} from '../catalogue/model.ts'
import {brands} from '../catalogue/seed/taxonomy.ts'
import {productPhoto} from '../catalogue/views.ts'
import {createArea} from '../frame/area.ts'
import {ok} from '../frame/envelope.ts'
import {requireMember} from '../frame/session.ts'
import {ordersOf} from './book.ts'
import {STATUS} from './model.ts'

export const orderRoutes = createArea()

orderRoutes.get('/member/unreviewtransaction', c => {
  const {state} = c.var
  const rows = ordersOf(state, requireMember(c).id).flatMap(order =>
    order.items
      .filter(item => item.status === STATUS.done && !item.isReviewed)
      .map(item => {
        const product = rowOf(state.catalogue.products, item.productId)
        return {
          transaction_code: order.code,
          variation_name: item.name,
          variation_thumbnail: productPhoto(c, product),
          brand_name: rowOf(brands, product.brandId).name,
        }
      }),
  )
  return ok(c, rows)
})
