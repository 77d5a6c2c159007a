import {showSnackbar} from '@/core/snackbar'
import {readCell} from '@/core/state/cells'
import {lastTaskByKey} from '@/core/tasks/taskRecords'
import {isRunning} from '@/core/tasks/taskRunner'

import {PAYMENT_RUNNING} from '../texts'

/** One payment at a time in the whole app. */
export const PAY_KEY = 'pay'

const sLastPayment = lastTaskByKey(PAY_KEY)

/**
 * For what begins another purchase. The server keeps one order of each kind, so a new one would take
 * the place of the one that is being paid for. True while that is so, and then the member is told.
 */
export function tellIfPaying() {
  const isPaying = isRunning(readCell(sLastPayment))
  if (isPaying) showSnackbar(PAYMENT_RUNNING)
  return isPaying
}
