/*
 * Answers the app's request for the state of a payment, by the transaction code of the signed-in
 * member's bill.
 */
import {createArea} from '../frame/area.ts'
import {ok, refuse} from '../frame/envelope.ts'
import {readMultipart} from '../frame/read.ts'
import {requireMember} from '../frame/session.ts'
import {confirmationRecord} from './views.ts'

export const paymentRoutes = createArea()

paymentRoutes.post('/marketplace/checkout/paymentconfirmation', c => {
  const member = requireMember(c)
  const {transaction_code: code} = readMultipart(c, ['transaction_code'])
  // Another member's code gets the same refusal as an unknown one.
  const bill =
    c.var.state.bills.find(each => each.code === code && each.payerId === member.id) ??
    refuse('Transaksi tidak ditemukan')
  // Must come before the record is built, which would present a void bill as one that still waits.
  if (bill.status === 'void') refuse('Transaksi ini sudah dibatalkan')
  return ok(c, [confirmationRecord(c, bill)])
})
