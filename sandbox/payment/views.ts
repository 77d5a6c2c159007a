import {addressOf, type Call} from '../frame/area.ts'
import {withThousands} from '../frame/formats.ts'
import {billPath, type Bill} from './bills.ts'
import {instructionsFor} from './instructions.ts'
import {METHOD_CATEGORIES, METHODS, type Method} from './methods.ts'
import {logoPath, qrPath} from './pictures.ts'

/**
 * The payment methods, grouped by category. `details` returns the fields that depend on what is
 * paid for, such as the fees.
 */
export const paymentList = <Details>(
  c: Call,
  details: (method: Method) => Details,
  isOffered: (method: Method) => boolean = () => true,
) =>
  METHOD_CATEGORIES.map(category => ({
    payment_method_category_id: category.id,
    payment_method_category_name: category.name,
    payment_method_detail: METHODS.filter(
      method => method.categoryId === category.id && isOffered(method),
    ).map(method => ({
      payment_method_id: method.id,
      payment_method_name: method.name,
      payment_method_code: method.code,
      payment_method_image: addressOf(c, logoPath(method)),
      payment_method_status: method.isActive ? 'Aktif' : 'Tidak Aktif',
      ...details(method),
    })),
  }))

export const feeFields = (adminFee: number) => ({
  payment_fee: adminFee,
  payment_fee_text: withThousands(adminFee),
})

export function wayToPay(c: Call, bill: Bill) {
  switch (bill.method.kind) {
    case 'link':
      return {link_type: 'deeplink', va_number: addressOf(c, billPath(bill))}
    case 'qr':
      return {link_type: 'qrcode', va_number: addressOf(c, qrPath(bill))}
    case 'airtime':
      return {link_type: 'pushtopay', va_number: bill.number}
    default:
      return {link_type: 'va', va_number: bill.number}
  }
}

const NOTHING_TO_PAY = {link_type: '', va_number: '', expire_time: '', payment_instruction: []}

/**
 * Only for a bill that is paid or waits to be paid. The app can't tell a void bill from these: it
 * shows an empty `va_number` as a successful payment, and any other as one that waits.
 */
export const confirmationRecord = (c: Call, bill: Bill) => ({
  transaction_code: bill.code,
  total: bill.total,
  bank_name: bill.method.name,
  bank_image: addressOf(c, logoPath(bill.method)),
  ...(bill.status === 'paid'
    ? NOTHING_TO_PAY
    : {
        ...wayToPay(c, bill),
        expire_time: bill.expiresAt,
        payment_instruction: instructionsFor(bill),
      }),
})
