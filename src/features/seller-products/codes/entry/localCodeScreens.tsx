/*
 * Takes typed codes into `aListVoucherValue` without asking the server. `check` leaves its result
 * in `aCodeCheck` for the confirmation screen, whose accepted codes `addToList` then merges into
 * the list.
 */
import {openRoute} from '@/core/navigation/openRoute'
import {readCell, writeCell} from '@/core/state/cells'

import {aListVoucherValue} from '../voucherCodeCells'
import {CodeConfirmation} from './CodeConfirmation'
import {CodeEntry} from './CodeEntry'
import {checkAgainstList, withoutRepeats, type TypedCodes} from './rules'
import {aCodeCheck} from './voucherInputState'

// New codes for the variation in the editor stay on the phone until the product is saved.

const PLACEHOLDER =
  "Penulisan lebih dari 1 kode voucher dipisahkan menggunakan 'Enter'. Contoh jika memasukkan 4 kode voucher: kode1 kode2"

export function CreateVoucherAddProduct() {
  return <CodeEntry placeholder={PLACEHOLDER} onCheck={check} />
}

export function AfterInputVoucherAddProduct() {
  return (
    <CodeConfirmation onEdit={() => openRoute('CreateVoucherAddProduct')} onStore={addToList} />
  )
}

function check(typed: TypedCodes) {
  writeCell(aCodeCheck, checkAgainstList(typed, readCell(aListVoucherValue)))
  openRoute('AfterInputVoucherAddProduct')
}

/**
 * Listed codes keep their place: A, B plus B, C gives A, B, C. The limit of 100 applies to one
 * check, not to the merged list.
 */
function addToList(codes: string[]) {
  writeCell(aListVoucherValue, listed => withoutRepeats([...listed, ...codes]))
  openRoute('AddProductVariationVoucher')
}
