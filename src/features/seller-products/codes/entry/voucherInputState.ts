import {agreed, failureMessage, outcomeOf, SHORT_FAILURE} from '@/core/api/envelope'
import {sendOnce} from '@/core/api/sendOnce'
import {showSnackbar, SNACKBAR_LONG_MS} from '@/core/snackbar'
import {memberCell} from '@/core/state/cells'
import {memberCellFamily} from '@/core/state/families'
import type {Task} from '@/core/tasks/runTask'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {useTask} from '@/core/tasks/useTask'

import {aVoucherPinVerification, GOODS_WRITES} from '../../state'
import {InsertVoucher, InsertVoucherRemoveDuplicates} from '../voucherCodeApi'
import {reloadCodeStock} from '../voucherCodeState'
import {readServerCheck, withoutRepeats, type CheckedCodes, type TypedCodes} from './rules'

const PERHAPS_STORED =
  'Maaf, terjadi kesalahan. Kode mungkin sudah tersimpan, periksa List Kode Voucher.'
const STORED = {status: true, message: 'Kode voucher berhasil disimpan'}

type CodeCheck = CheckedCodes & {
  isRunning?: boolean
  /** The codes are saved on the server, so the screens on which they were typed close. */
  isStored?: boolean
}

/** The result of the last duplicate check, which the confirmation screen shows. */
export const aCodeCheck = memberCell<CodeCheck>('codeCheck', {codes: [], warning: ''})

const removeDuplicateVoucherTask: Task<[variationId: string, typed: TypedCodes], void> =
  ({set, reset, snapshot}) =>
  async (productid, {codes: values, lineCount}) => {
    const running = {codes: [], warning: '', isRunning: true}
    set(aCodeCheck, running)
    const pin = snapshot(aVoucherPinVerification)
    const answer = await InsertVoucherRemoveDuplicates({pin, productid, values})
    if (agreed(answer) && answer.data?.length === 0) reset(afUnstoredCodes(productid))
    // The seller may have begun to type codes for another variation by now. Then this answer is
    // ignored.
    set(aCodeCheck, check => (check === running ? readServerCheck(answer, lineCount) : check))
  }

export const DoRemoveDuplicateVoucher = () => useTask(removeDuplicateVoucherTask, {secret: true})

/** Ids of the variations for which a request to save codes got no answer. */
const aUnansweredCodeWrites = memberCell<string[]>('unansweredCodeWrites', [])

/** Typed codes that are not saved yet, by variation. The text field opens with them. */
export const afUnstoredCodes = memberCellFamily<string, string[]>('unstoredCodes', [])

type Storing = [variationId: string, codes: string[], isSeen: () => boolean]

/**
 * Saves the typed codes. After a lost answer, it sends only those that the server lacks, since a
 * code that is saved twice is sold twice.
 */
const createVoucherTask: ExclusiveTask<Storing> =
  ({set, reset, snapshot, hasMemberLeft}) =>
  async (variationId, codes, isSeen) => {
    const batch = {pin: snapshot(aVoucherPinVerification), productid: variationId}
    set(afUnstoredCodes(variationId), codes)
    let missing = codes
    const answer = await sendOnce<unknown>({
      isUnanswered: snapshot(aUnansweredCodeWrites).includes(variationId),
      send: () => InsertVoucher({...batch, value: missing}),
      async find() {
        const check = await InsertVoucherRemoveDuplicates({...batch, values: codes})
        const left = agreed(check) ? check.data : undefined
        // A failed check doesn't show whether the server has saved the codes.
        if (!left) return check && {...check, status: false, isUncertain: true}
        missing = left
        return missing.length > 0 ? {status: false} : STORED
      },
    })
    const isUnknown = outcomeOf(answer) === 'unknown'
    if (isUnknown) set(aUnansweredCodeWrites, ids => withoutRepeats([...ids, variationId]))
    if (hasMemberLeft()) return

    if (isUnknown || agreed(answer)) void reloadCodeStock()
    if (!agreed(answer)) {
      return showSnackbar(
        failureMessage(answer, isUnknown ? PERHAPS_STORED : SHORT_FAILURE),
        SNACKBAR_LONG_MS,
      )
    }
    reset(afUnstoredCodes(variationId))
    // `isStored` closes the screens for entering codes. So it is set only while they still show
    // these codes.
    const done: CodeCheck = {codes: [], warning: '', isStored: true}
    set(aCodeCheck, check => (check.codes === codes ? done : check))
    if (!isSeen()) showSnackbar(answer.message || STORED.message)
    return true
  }

export const DoCreateVoucher = (variationId: string) =>
  useExclusiveTask(`${GOODS_WRITES}/storeCodes/${variationId}`, createVoucherTask)
