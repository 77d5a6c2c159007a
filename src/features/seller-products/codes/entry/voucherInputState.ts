import {agreed, failureMessage, outcomeOf, SHORT_FAILURE} from '@/core/api/envelope'
import {openRoute} from '@/core/navigation/openRoute'
import {showSnackbar} from '@/core/snackbar'
import {memberCell, readCell} from '@/core/state/cells'
import type {Task} from '@/core/tasks/runTask'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {useTask} from '@/core/tasks/useTask'

import {aVoucherPinVerification} from '../../state'
import {InsertVoucher, InsertVoucherRemoveDuplicates} from '../voucherCodeApi'
import {reloadCodeStock} from '../voucherCodeState'
import {readServerCheck, type CheckedCodes, type TypedCodes} from './rules'

const PERHAPS_STORED =
  'Maaf, terjadi kesalahan. Kode mungkin sudah tersimpan, periksa List Kode Voucher.'

/** The last check of either entry screen, on its way to the confirmation. It goes with the entry. */
export const aCodeCheck = memberCell<CheckedCodes & {isRunning?: boolean}>('codeCheck', {
  codes: [],
  warning: '',
})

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

const createVoucherTask: ExclusiveTask<[variationId: string, codes: string[]]> =
  ({snapshot, hasMemberLeft}) =>
  async (variationId, codes) => {
    const pin = snapshot(aVoucherPinVerification)
    const answer = await InsertVoucher({pin, productid: variationId, value: codes})
    if (hasMemberLeft()) return

    const outcome = outcomeOf(answer)
    if (outcome !== 'refused') void reloadCodeStock()
    if (!agreed(answer)) {
      return showSnackbar(
        failureMessage(answer, outcome === 'unknown' ? PERHAPS_STORED : SHORT_FAILURE),
      )
    }
    const isStillEntering = readCell(aCodeCheck).codes === codes
    if (isStillEntering) openRoute('Voucher', {variationId})
    return isStillEntering
  }

export const DoCreateVoucher = () =>
  useExclusiveTask('createVoucher', createVoucherTask, {leavesScreen: true})
