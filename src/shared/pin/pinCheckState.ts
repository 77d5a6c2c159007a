import {failureMessage, outcomeOf, type Answer} from '@/core/api/envelope'
import {sToken} from '@/core/member/cells'
import {showSnackbar} from '@/core/snackbar'
import {asyncStorage} from '@/core/storage/asyncStorage'
import type {Task} from '@/core/tasks/runTask'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {useTask} from '@/core/tasks/useTask'

import {checkPinCoin, forgotPIN} from './pinCheckApi'

export const checkPinTask: Task<[pin: string], Answer> =
  ({snapshot}) =>
  pin =>
    checkPinCoin(snapshot(sToken), pin)

export const resetPinTask: ExclusiveTask =
  ({snapshot, hasMemberLeft}) =>
  async () => {
    const answer = await forgotPIN(snapshot(sToken))
    if (hasMemberLeft()) return
    // A successful answer may lack the `status`, which `agreed` requires.
    const isSent = answer !== undefined && outcomeOf(answer) !== 'refused'
    // The PIN from the e-mail also replaces one whose change was never answered.
    if (isSent) asyncStorage.remove('UNANSWERED_PIN_CHANGE')
    else showSnackbar(failureMessage(answer))
    return isSent
  }

/** Only the sheet that sent the PIN gets the answer. */
export const DoCheckPin = () => useTask(checkPinTask, {single: true, secret: true})
export const DoResetPin = () => useExclusiveTask('resetPin', resetPinTask)
