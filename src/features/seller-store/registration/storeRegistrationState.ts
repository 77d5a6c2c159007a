import {agreed, type Answer} from '@/core/api/envelope'
import {composeImageMeta} from '@/core/format/files'
import {profileAndStoreTask} from '@/core/member/tasks'
import {memberCell} from '@/core/state/cells'
import {asyncStorage} from '@/core/storage/asyncStorage'
import {runTask, type Task} from '@/core/tasks/runTask'
import {useTask} from '@/core/tasks/useTask'
import type {BankRecord} from '@/features/balance/withdrawal/api'
import type {PickedFile} from '@/platform/mediaPicker/contract'

import {checksMessage} from './rules'
import {
  checkStoreName,
  checkStoreSlug,
  getVerifyEmailStore,
  postStoreInfo,
  postVerifyBankAccount,
  postVerifyOtpStore,
} from './storeRegistrationApi'

export const STEPS = ['1', '2', '3'] as const
export type Step = (typeof STEPS)[number]

export const aRegisterStoreStep = memberCell<Step>('registerStoreStep', '1')

type StoreRegistration = {
  /** Kept whole, so that the name on screen always belongs to the id that is sent. */
  bank?: BankRecord
  accountName: string
  accountNumber: string
  name: string
  slug: string
  address: string
  photo?: PickedFile
  cover?: PickedFile
}

/** What the steps have collected. It is emptied when the registration is left. */
export const aStoreRegistration = memberCell<StoreRegistration>('storeRegistration', {
  accountName: '',
  accountNumber: '',
  name: '',
  slug: '',
  address: '',
})

const VerifyEmailStoreTask: Task<[], Answer> =
  ({hasMemberLeft}) =>
  async () => {
    const answer = await getVerifyEmailStore()
    if (agreed(answer) && !hasMemberLeft()) asyncStorage.set('LAST_OTP_DATE', String(Date.now()))
    return answer
  }

const verifyStoreEmailOtpTask: Task<[otp: string], Answer> = () => postVerifyOtpStore

const verifyBankAccountTask: Task<[], Answer> =
  ({snapshot}) =>
  () => {
    const {bank, accountName, accountNumber} = snapshot(aStoreRegistration)
    return postVerifyBankAccount({bankId: bank?.id ?? '', accountName, accountNumber})
  }

type Opening = {outcome: 'opened' | 'failed'} | {outcome: 'unavailable'; message: string}

/** Creates the store once both its name and its URL are known to be free. */
const StoreInfoAddTask: Task<[], Opening> =
  ({snapshot, hasMemberLeft}) =>
  async () => {
    const {name, slug, address, photo, cover} = snapshot(aStoreRegistration)
    const checks = await Promise.all([checkStoreName(name), checkStoreSlug(slug)])
    if (!checks.every(agreed)) return {outcome: 'unavailable', message: checksMessage(checks)}
    if (hasMemberLeft()) return {outcome: 'failed'}

    const answer = await postStoreInfo({
      urltoko: slug,
      name,
      address,
      photo: composeImageMeta(photo),
      cover: composeImageMeta(cover),
    })
    // The whole app knows an owner by the profile, and a lost reply may have made one too.
    if (!answer || agreed(answer)) void runTask(profileAndStoreTask)
    return {outcome: agreed(answer) ? 'opened' : 'failed'}
  }

export const DoVerifyEmailStore = () => useTask(VerifyEmailStoreTask)
export const DoVerifyStoreEmailOtp = () => useTask(verifyStoreEmailOtpTask, {secret: true})
export const DoPostBankAccountInfo = () => useTask(verifyBankAccountTask)
export const DoPostStoreInfo = () => useTask(StoreInfoAddTask)
