/*
 * Lets a member list the payment methods with their fees, and order a top-up. An order goes
 * through its checks first (signature, limits, method) and opens a bill only after them, so a
 * refused request leaves no bill behind.
 */
import {createArea} from '../../frame/area.ts'
import {ok, refuse} from '../../frame/envelope.ts'
import {rupiah} from '../../frame/formats.ts'
import {readCount} from '../../frame/paging.ts'
import {oneOf, readMultipart, readQuery} from '../../frame/read.ts'
import {requireMember} from '../../frame/session.ts'
import {requireMethod, collect} from '../../payment/collect.ts'
import {digestOf, PAYMENT_KEY} from '../../payment/keys.ts'
import {METHODS, type Method} from '../../payment/methods.ts'
import {confirmationRecord, paymentList} from '../../payment/views.ts'
import {FEE_LIMITS, orderTopUp, takesTopUps, TOP_UP_LIMITS} from './topUps.ts'

export const topUpRoutes = createArea()

topUpRoutes.get('/marketplace/payment/listall', c => {
  requireMember(c)
  const query = readQuery(c, ['denom'])
  // The result isn't kept: the call is there to refuse a denom that is no count.
  readCount(query, 'denom')
  return ok(c, paymentList(c, feeTerms, takesTopUps))
})

topUpRoutes.post('/marketplace/topup/payprocess', async c => {
  const member = requireMember(c)
  const form = readMultipart(c, ['id', 'total', 'type', 'token'], ['phone'])
  oneOf(form, 'type', ['mobile'])
  const amount = readCount(form, 'total')
  // The digest covers the member's id and the total as the text that was sent, not the parsed
  // amount, so a token made for another member or another total doesn't match.
  if (form.token !== (await digestOf('mobile', PAYMENT_KEY, form.id, form.total, member.id))) {
    refuse('Token pembayaran tidak valid', 400)
  }

  const {min, max} = TOP_UP_LIMITS
  if (amount < min || amount > max) refuse(`Top up harus antara ${rupiah(min)} dan ${rupiah(max)}`)
  if (!METHODS.some(each => each.id === form.id && takesTopUps(each))) {
    refuse('Metode pembayaran ini tidak tersedia untuk top up')
  }
  const method = requireMethod(member, form)
  const bill = orderTopUp(c.var.state, {payerId: member.id, method, amount, phone: form.phone})
  collect(c, bill)
  return ok(c, [confirmationRecord(c, bill)])
})

/**
 * A percentage is shown with a decimal comma and sent with a point: 0.7 gives '0,7%' and '0.7'.
 * The limits apply to percentages alone, so a flat fee has '0' for both.
 */
function feeTerms({fee}: Method) {
  const isFlat = 'flat' in fee
  return {
    payment_fee_text: isFlat ? rupiah(fee.flat) : `${fee.percent}%`.replace('.', ','),
    payment_method_fee_type: isFlat ? 'Money' : 'Percent',
    payment_method_fee: String(isFlat ? fee.flat : fee.percent),
    payment_method_fee_min: String(isFlat ? 0 : FEE_LIMITS.min),
    payment_method_fee_max: String(isFlat ? 0 : FEE_LIMITS.max),
  }
}
