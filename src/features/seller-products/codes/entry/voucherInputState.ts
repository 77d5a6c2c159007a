import {agreed, failureMessage, outcomeOf, SHORT_FAILURE} from '@/core/api/envelope'
import {showSnackbar} from '@/core/snackbar'
import {memberCell} from '@/core/state/cells'
import type {Task} from '@/core/tasks/runTask'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {useTask} from '@/core/tasks/useTask'

import {aVoucherPinVerification, GOODS_WRITES} from '../../state'
import {InsertVoucher, InsertVoucherRemoveDuplicates} from '../voucherCodeApi'
import {reloadCodeStock} from '../voucherCodeState'
import {readServerCheck, type CheckedCodes, type TypedCodes} from './rules'

const PERHAPS_STORED =
  'Maaf, terjadi kesalahan. Kode mungkin sudah tersimpan, periksa List Kode Voucher.'
const STORED = {status: true, message: 'Kode voucher berhasil disimpan'}

type CodeCheck = CheckedCodes & {
  isRunning?: boolean
  /** Nobody knows whether their last storing went through. */
  isUnsure?: boolean
  /** They are in stock, and the entry has done its work. */
  isStored?: boolean
}

/** The last check of either entry screen, on its way to the confirmation. It goes with the entry. */
export const aCodeCheck = memberCell<CodeCheck>('codeCheck', {codes: [], warning: ''})

const removeDuplicateVoucherTask: Task<[variationId: string, typed: TypedCodes], void> =
  ({set, snapshot}) =>
  async (productid, {codes: values, lineCount}) => {
    const running = {codes: [], warning: '', isRunning: true}
    set(aCodeCheck, running)
    const pin = snapshot(aVoucherPinVerification)
    const answer = await InsertVoucherRemoveDuplicates({pin, productid, values})
    // A late answer must not offer these codes to the entry of another variation.
    set(aCodeCheck, check => (check === running ? readServerCheck(answer, lineCount) : check))
  }

export const DoRemoveDuplicateVoucher = () => useTask(removeDuplicateVoucherTask, {secret: true})

type Batch = {pin: string; productid: string}

/** Of these codes, those that the server does not hold yet; nothing when it does not say. */
async function missingOf(batch: Batch, values: string[]) {
  const answer = await InsertVoucherRemoveDuplicates({...batch, values})
  return agreed(answer) ? (answer.data ?? undefined) : undefined
}

type Storing = [variationId: string, codes: string[], isSeen: () => boolean]

/**
 * A code that is stored twice is sold twice. So when no answer says whether the codes have arrived,
 * the duplicate check does: at once, or else before the next press stores any.
 */
const createVoucherTask: ExclusiveTask<Storing> =
  ({set, snapshot, hasMemberLeft}) =>
  async (variationId, codes, isSeen) => {
    const batch = {pin: snapshot(aVoucherPinVerification), productid: variationId}
    const value = snapshot(aCodeCheck).isUnsure ? await missingOf(batch, codes) : codes
    const answer = value?.length === 0 ? STORED : value && (await InsertVoucher({...batch, value}))
    const isUnknown = outcomeOf(answer) === 'unknown'
    const missing = isUnknown ? await missingOf(batch, codes) : codes
    if (hasMemberLeft()) return

    const isStored = agreed(answer) || missing?.length === 0
    const check: CodeCheck = isStored
      ? {codes: [], warning: '', isStored}
      : {codes: missing ?? codes, warning: '', isUnsure: !missing}
    // The seller may have left the entry, and even have begun another.
    set(aCodeCheck, now => (now.codes === codes ? check : now))

    if (isStored || isUnknown) void reloadCodeStock()
    if (!isStored) {
      showSnackbar(failureMessage(answer, check.isUnsure ? PERHAPS_STORED : SHORT_FAILURE))
    } else if (!isSeen()) {
      showSnackbar(answer?.message || STORED.message)
    }
    return isStored
  }

export const DoCreateVoucher = (variationId: string) =>
  useExclusiveTask(`${GOODS_WRITES}/storeCodes/${variationId}`, createVoucherTask)
