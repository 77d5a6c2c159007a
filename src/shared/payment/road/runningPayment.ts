import {showSnackbar} from '@/core/snackbar'
import {readCell} from '@/core/state/cells'
import {lastTaskByKey} from '@/core/tasks/taskRecords'
import {isRunning} from '@/core/tasks/taskRunner'

import {PAYMENT_RUNNING} from '../texts'

/** The task key of every payment, so that only one runs at a time in the whole app. */
export const PAY_KEY = 'pay'

const sLastPayment = lastTaskByKey(PAY_KEY)

/**
 * If it returns true, a payment is running. Don't begin a purchase then: the new order could
 * replace the one being paid for.
 */
export function tellIfPaying() {
  const isPaying = isRunning(readCell(sLastPayment))
  if (isPaying) showSnackbar(PAYMENT_RUNNING)
  return isPaying
}
