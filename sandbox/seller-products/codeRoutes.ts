/*
 * Lets sellers count, list, check, add and withdraw the voucher codes of their own variations. A
 * handler reads the form, gets the variation through `unlockedVariation`, which wants the member's
 * PIN, and leaves the work on the codes to `codes.ts`. Only the count can be had without a PIN.
 */
import {checkPin} from '../account/pinRoutes.ts'
import {createArea, type Call} from '../frame/area.ts'
import {ok, refuse} from '../frame/envelope.ts'
import {openForm} from '../frame/lists.ts'
import {pageOf} from '../frame/paging.ts'
import {readMultipart} from '../frame/read.ts'
import {requireMember} from '../frame/session.ts'
import {codesInStock} from '../orders/codeStock.ts'
import {codeRows, newCodesAmong, stockCodes, withdrawCode} from './codes.ts'
import {ownVariation} from './shelf.ts'

const MOST_CODES = 100

export const codeRoutes = createArea()

/**
 * Checks the PIN before looking up the variation, so a wrong PIN is refused whichever id was sent.
 */
function unlockedVariation(c: Call, id: string, pin: string) {
  checkPin(requireMember(c), pin, 'PIN yang Anda masukkan salah')
  return ownVariation(c, id)
}

/**
 * The two requests that post codes name the field differently, "value" or "values". Having no
 * codes at all is a malformed request, hence the status 400.
 */
function readCodes(c: Call, name: 'value' | 'values') {
  const form = openForm(c)
  const [id, codes, pin] = [form.text('productid'), form.texts(name), form.text('pin')]
  form.finish()
  if (codes.length === 0) refuse(`Field "${name}[0]" is missing`, 400)
  return {product: unlockedVariation(c, id, pin), codes}
}

// The product editor asks for this number before the seller has entered a PIN. So an empty PIN is
// accepted here: a number reveals no code.
codeRoutes.post('/store/voucherins/totalvoucher', c => {
  const {pin, productvariationid: id} = readMultipart(c, ['pin', 'productvariationid'])
  const product = pin ? unlockedVariation(c, id, pin) : ownVariation(c, id)
  return ok(c, {total_voucher: String(codesInStock(c.var.state, product).length)})
})

codeRoutes.post('/store/voucherins/list', c => {
  const fields = readMultipart(c, ['pin', 'variationid', 'limit', 'page', 'search'])
  const rows = codeRows(c.var.state, unlockedVariation(c, fields.variationid, fields.pin))
  const wanted = fields.search.trim().toLowerCase()
  // Matches any part of a code regardless of case. An empty search is part of every code, so it
  // keeps all rows.
  const found = rows.filter(row => row.voucher_value.toLowerCase().includes(wanted))
  return ok(c, pageOf(found, fields))
})

codeRoutes.post('/store/voucherins/removeduplicates', c => {
  const {product, codes} = readCodes(c, 'values')
  const message = 'Baris kosong dan kode yang sama atau tidak sesuai sudah dihapus.'
  return ok(c, newCodesAmong(c.var.state, product, codes), message)
})

codeRoutes.post('/store/voucherins/insertmobile', c => {
  const {product, codes} = readCodes(c, 'value')
  // Counts the codes as sent, before repeated ones are dropped: 101 lines are refused even if two
  // are the same.
  if (codes.length > MOST_CODES) refuse(`Maksimum ${MOST_CODES} kode voucher`)
  // The number can be lower than that of the codes sent, because `stockCodes` skips those that
  // aren't new.
  const count = stockCodes(c.var.state, product, codes)
  return ok(c, null, `${count} kode voucher berhasil ditambahkan`)
})

codeRoutes.post('/store/voucherins/delete', c => {
  const {state} = c.var
  const {id, pin, reason = ''} = readMultipart(c, ['id', 'pin'], ['reason'])
  // The PIN can be checked only once the record has told which variation is meant. Without this
  // line, a visitor who isn't signed in would learn whether an id exists.
  requireMember(c)
  const record =
    state.orders.codeRecords.find(one => one.id === id) ?? refuse('Kode voucher tidak ditemukan')
  withdrawCode(state, unlockedVariation(c, record.productId, pin), record.code)
  // Set after `withdrawCode`, which refuses a code that is no longer in stock. Even an empty
  // reason marks the code as withdrawn, since `codeRows` and `newCodesAmong` compare with
  // undefined.
  record.reason = reason
  return ok(c, null, 'Kode voucher berhasil ditarik')
})
