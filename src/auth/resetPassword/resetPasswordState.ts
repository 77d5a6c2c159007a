/*
 * Keeps the address of the reset form in a cell and runs the reset request for it.
 */
import type {ApiResponse} from '@/core/api/envelope'
import {cell} from '@/core/state/cells'
import type {Task} from '@/core/tasks/runTask'
import {useTask} from '@/core/tasks/useTask'

import {fetchResetPassword} from './resetPasswordApi'

export const aResetPasswordField = cell('resetPasswordField', {email: ''})

type Reset = {answer: ApiResponse; email: string}

const resetPasswordTask: Task<[], Reset> =
  ({snapshot}) =>
  async () => {
    // Read once, so the address in the result is the one that was sent, whatever is typed
    // meanwhile.
    const {email} = snapshot(aResetPasswordField)
    return {answer: await fetchResetPassword({email}), email}
  }

export const DoResetPassword = () =>
  useTask(resetPasswordTask, {key: 'resetPassword', exclusive: true})
