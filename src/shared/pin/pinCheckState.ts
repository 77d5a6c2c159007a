import type {Answer} from '@/core/api/envelope'
import {sToken} from '@/core/member/cells'
import type {Task} from '@/core/tasks/runTask'
import {useTask} from '@/core/tasks/useTask'

import {checkPinCoin, forgotPIN} from './pinCheckApi'

export const checkPinTask: Task<[pin: string], Answer> =
  ({snapshot}) =>
  pin =>
    checkPinCoin(snapshot(sToken), pin)

export const resetPinTask: Task<[], Answer> =
  ({snapshot}) =>
  () =>
    forgotPIN(snapshot(sToken))

export const DoCheckPin = () => useTask(checkPinTask, {single: true, secret: true})
export const DoResetPin = () => useTask(resetPinTask, {single: true})
