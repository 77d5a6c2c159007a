/*
 * Requests for the voucher codes of one product variation: counting, listing, withdrawing and
 * adding them. Each function builds a form with the seller's PIN and hands it to `send`, together
 * with the shape that the answer should have, if its content matters. The functions keep no state
 * and don't retry; the tasks and fetch sources that call them do the reloading and the look-up
 * after a lost answer.
 */
import {apiClient} from '@/core/api/clients'
import {
  STORE_TOTAL_VOUCHER,
  STORE_VOUCHER_INSERT,
  STORE_VOUCHER_LIST,
  STORE_VOUCHER_REASON,
  STORE_VOUCHER_REMOVE_DUPLICATES,
} from '@/core/api/endpoints'
import {numbered} from '@/core/api/requestParts'
import {send} from '@/core/api/send'
import {each, id, list, number, record, text, type Shaped} from '@/core/api/shape'

const CODES_PER_PAGE = 100

const codeShape = record({
  id,
  ...each(
    text,
    'voucher_value',
    'voucher_status_code',
    'voucher_status_text',
    'voucher_withdrawal_reason',
  ),
})
export type SellerVoucherCode = Shaped<typeof codeShape>

/**
 * The status is read as text, so it is compared with '2' and not with a number. The withdrawal
 * task relies on this to recognise, after a lost answer, that the code was withdrawn after all.
 */
export const isWithdrawn = (code: SellerVoucherCode) => code.voucher_status_code === '2'

/**
 * Takes only `read` from `number`, not its fallback of 0. Otherwise, a missing count would look
 * like "sold out".
 */
const countShape = record({total_voucher: {read: number.read}})
export type VoucherCount = Shaped<typeof countShape>

export const fetchTotalVoucher = (pin: string, variationId: string) =>
  send(apiClient, {
    path: STORE_TOTAL_VOUCHER,
    form: {pin, productvariationid: variationId},
    expects: countShape,
  })

export async function fetchSearchVoucherQuery(
  pin: string,
  page: number,
  variationId: string,
  search: string,
) {
  const answer = await send(apiClient, {
    path: STORE_VOUCHER_LIST,
    form: {pin, variationid: variationId || 0, limit: CODES_PER_PAGE, page, search},
    expects: list(codeShape),
  })
  // Adds the number of the page to ask for next: the answer to page 1 carries 2. This happens for
  // an empty list too, so the number doesn't show whether more codes follow.
  return answer && {...answer, page: page + 1}
}

/**
 * An empty reason is left out of the form instead of being sent as an empty field.
 */
export const manageReasonVoucher = (request: {pin: string; id: string; reason: string}) =>
  send(apiClient, {
    path: STORE_VOUCHER_REASON,
    form: {id: request.id, ...(request.reason && {reason: request.reason}), pin: request.pin},
    onFailure: 'outcome',
  })

/** In this request and in `InsertVoucherRemoveDuplicates`, `productid` is the id of a variation. */
export const InsertVoucher = (request: {pin: string; productid: string; value: string[]}) =>
  send(apiClient, {
    path: STORE_VOUCHER_INSERT,
    form: {productid: request.productid, ...numbered('value', request.value), pin: request.pin},
    onFailure: 'outcome',
  })

export const InsertVoucherRemoveDuplicates = (request: {
  pin: string
  productid: string
  values: string[]
}) =>
  send(apiClient, {
    path: STORE_VOUCHER_REMOVE_DUPLICATES,
    form: {productid: request.productid, ...numbered('values', request.values), pin: request.pin},
    expects: list(id),
    onFailure: 'serverBody',
  })
