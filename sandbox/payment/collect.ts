import type {Member} from '../account/member.ts'
import {checkPin} from '../account/pinRoutes.ts'
import {addressOf, type Call} from '../frame/area.ts'
import {refuse} from '../frame/envelope.ts'
import {billPath, payBill, type Bill} from './bills.ts'
import {METHODS, needsPhone, needsPin} from './methods.ts'

export type PaymentChoice = {id: string; pin?: string; phone?: string}

const MOBILE_NUMBER = /^(0|\+?62)8\d{7,12}$/

/**
 * Returns the chosen method. Refuses one that is out of service, and a wrong PIN or phone number.
 */
export function requireMethod(member: Member, {id, pin, phone}: PaymentChoice) {
  const method = METHODS.find(each => each.id === id) ?? refuse('Metode pembayaran tidak ditemukan')
  if (!method.isActive) refuse(`${method.name} sedang tidak dapat digunakan`)

  if (needsPin(method)) checkPin(member, pin ?? '', 'PIN yang Anda masukkan salah')
  else if (pin !== undefined) refuse(`Field "pin" does not go with ${method.name}`, 400)

  if (!needsPhone(method)) {
    if (phone !== undefined) refuse(`Field "phone" does not go with ${method.name}`, 400)
  } else if (!MOBILE_NUMBER.test(phone ?? '')) refuse('Nomor ponsel tidak valid')
  return method
}

/**
 * Takes the money at once if the method allows it. Otherwise the bill is paid on a page of the
 * sandbox, whose URL is printed in the terminal.
 */
export function collect(c: Call, bill: Bill) {
  if (needsPin(bill.method) || bill.method.kind === 'approval') payBill(c.var.state, bill)
  else c.var.services.announceBill({code: bill.code, address: addressOf(c, billPath(bill))})
}
