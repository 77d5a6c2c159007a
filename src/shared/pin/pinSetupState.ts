import {agreed, type Answer, type ApiResponse} from '@/core/api/envelope'
import {aProfileData, sToken} from '@/core/member/cells'
import {memberCell} from '@/core/state/cells'
import type {Task, TaskStore} from '@/core/tasks/runTask'
import {useTask} from '@/core/tasks/useTask'

import {editPin, updatePinCoin} from './pinSetupApi'

export const stepValue = {introduction: 'introduction', second: 'second', final: 'final'} as const
export type PinStep = keyof typeof stepValue

export const defaultPinFieldValue = {oldPin: '', pin: '', repin: ''}
export const aChangePinField = memberCell('changePinField', defaultPinFieldValue)

/** The first entry of the activation sheet, held only until it is compared with the second. */
export const aActivatedPin = memberCell('activatedPin', '')

async function setFirstPin({set, snapshot}: TaskStore, pin: string, repin: string) {
  const answer = await updatePinCoin(snapshot(sToken), pin, repin)
  // Should the next load of the profile fail, the member must not be asked for a first PIN again.
  if (agreed(answer)) set(aProfileData, profile => profile && {...profile, pin_activated: true})
  return answer
}

export const activatePinTask: Task<[confirmation: string], ApiResponse> =
  store => async confirmation => {
    const pin = store.snapshot(aActivatedPin)
    store.reset(aActivatedPin)
    if (pin !== confirmation) return {status: false, message: 'Konfirmasi PIN tidak sesuai'}

    const answer = await setFirstPin(store, pin, confirmation)
    return answer ?? {status: false, message: 'Terjadi kesalah dalam aktivasi pin.'}
  }

export const newPinTask: Task<[], Answer> = store => () => {
  const {pin, repin} = store.snapshot(aChangePinField)
  return setFirstPin(store, pin, repin)
}

export const editPinTask: Task<[], Answer> =
  ({snapshot}) =>
  () => {
    const {oldPin, pin, repin} = snapshot(aChangePinField)
    return editPin(snapshot(sToken), oldPin, pin, repin)
  }

export const DoActivatePin = () => useTask(activatePinTask, {single: true, secret: true})
export const DoSetNewPin = () => useTask(newPinTask, {single: true})
export const DoEditPin = () => useTask(editPinTask, {single: true})
