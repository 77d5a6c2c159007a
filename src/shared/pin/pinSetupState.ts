import {agreed, outcomeOf, type Answer, type ApiResponse} from '@/core/api/envelope'
import {aProfileData, sToken} from '@/core/member/cells'
import {hasPin} from '@/core/member/rules'
import {getProfileTask, profileTask} from '@/core/member/tasks'
import {showSnackbar} from '@/core/snackbar'
import {memberCell, readCell, watchMember} from '@/core/state/cells'
import {withChange} from '@/core/state/newest'
import {runsHaveEnded} from '@/core/tasks/runs'
import {runTask, type Task, type TaskStore} from '@/core/tasks/runTask'
import {tellOutcome} from '@/core/tasks/tellOutcome'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {useTask} from '@/core/tasks/useTask'

import {changeSecret} from './changeSecret'
import {checkPinCoin} from './pinCheckApi'
import {editPin, updatePinCoin} from './pinSetupApi'

export const stepValue = {introduction: 'introduction', second: 'second', final: 'final'} as const
export type PinStep = keyof typeof stepValue

export const defaultPinFieldValue = {oldPin: '', pin: '', repin: ''}
export const aChangePinField = memberCell('changePinField', defaultPinFieldValue)

/** The new PIN, until the member has typed it again in the activation sheet. */
export const aActivatedPin = memberCell('activatedPin', '')

const PIN_CREATED = 'PIN berhasil dibuat.'
const ACTIVATION_UNKNOWN = 'Terjadi kesalah dalam aktivasi pin.'
export const NOT_CREATED = 'Gagal mengubah PIN'

async function setFirstPin(store: TaskStore, pin: string, repin: string): Promise<Answer> {
  const {set, snapshot} = store
  const token = snapshot(sToken)
  const answer = await updatePinCoin(token, pin, repin)
  if (agreed(answer)) {
    // If the next load of the profile fails, the app must not ask for a first PIN again.
    set(aProfileData, profile => profile && withChange(profile, {pin_activated: true}))
    return answer
  }

  if (store.hasMemberLeft()) return answer
  await getProfileTask(store)()
  if (!hasPin(readCell(aProfileData))) return answer
  // The member may have set a different PIN on another phone.
  const isThisOne = outcomeOf(answer) === 'unknown' || agreed(await checkPinCoin(token, pin))
  return isThisOne ? {status: true, message: PIN_CREATED} : answer
}

export const activatePinTask: Task<[confirmation: string], ApiResponse> =
  store => async confirmation => {
    const pin = store.snapshot(aActivatedPin)
    store.reset(aActivatedPin)
    if (pin !== confirmation) return {status: false, message: 'Konfirmasi PIN tidak sesuai'}

    const answer = await setFirstPin(store, pin, confirmation)
    const isUnknown = outcomeOf(answer) === 'unknown' && !answer?.message
    return answer && !isUnknown ? answer : {status: false, message: ACTIVATION_UNKNOWN}
  }

export const newPinTask: ExclusiveTask = store => async () => {
  const {pin, repin} = store.snapshot(aChangePinField)
  const answer = await setFirstPin(store, pin, repin)
  if (store.hasMemberLeft()) return
  if (agreed(answer)) void runTask(profileTask)
  return tellOutcome(answer)
}

export const editPinTask: ExclusiveTask = store => () => {
  const {oldPin, pin, repin} = store.snapshot(aChangePinField)
  const token = store.snapshot(sToken)
  return changeSecret('PIN', store, () => editPin(token, oldPin, pin, repin))
}

const SAVE_PIN = 'savePin'

/**
 * Call it if the member closes the sheet "Aktivasi Pin" before the server has answered. A snackbar
 * then tells whether the PIN was created.
 */
export async function tellActivationLater() {
  const hasMemberLeft = watchMember()
  await runsHaveEnded(SAVE_PIN)
  if (hasMemberLeft()) return
  showSnackbar(
    hasPin(readCell(aProfileData)) ? PIN_CREATED : 'PIN gagal dibuat. Silakan coba lagi.',
  )
}

export const DoSetNewPin = () => useExclusiveTask(SAVE_PIN, newPinTask)
export const DoEditPin = () => useExclusiveTask(SAVE_PIN, editPinTask)
/**
 * Not a `useExclusiveTask`, which wouldn't pass the server's answer on to `PinActivationButton`.
 */
export const DoActivatePin = () =>
  useTask(activatePinTask, {key: SAVE_PIN, exclusive: true, secret: true})
