import {agreed, type Answer} from '@/core/api/envelope'
import {composeImageMeta} from '@/core/format/files'
import {aProfileData} from '@/core/member/cells'
import {profileAndStoreTask} from '@/core/member/tasks'
import {derived, memberCell, readCell} from '@/core/state/cells'
import {asyncStorage} from '@/core/storage/asyncStorage'
import {runTask, type Task} from '@/core/tasks/runTask'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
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

/** Only support can change the account later, so what the server takes must be what was sent last. */
const verifyBankAccountTask: ExclusiveTask<[tell: (answer: Answer) => void]> =
  ({snapshot, hasMemberLeft}) =>
  async tell => {
    const {bank, accountName, accountNumber} = snapshot(aStoreRegistration)
    const bankId = bank?.id ?? ''
    const answer = await postVerifyBankAccount({bankId, accountName, accountNumber})
    if (hasMemberLeft()) return
    tell(answer)
    return agreed(answer)
  }

const aHasOpenedStore = memberCell('hasOpenedStore', false)

/** The whole app knows an owner by the profile, which may come later than the answer. */
export const sOwnsStore = derived(
  get => get(aHasOpenedStore) || Boolean(get(aProfileData)?.store_id),
)

async function ownsStoreNow() {
  await runTask(profileAndStoreTask)
  return readCell(sOwnsStore)
}

export type Opening = {outcome: 'opened' | 'failed'} | {outcome: 'unavailable'; message: string}

/**
 * Creates the store once both its name and its URL are known to be free. After anything but a yes the
 * profile has the last word: an earlier try, whose answer was lost, may have opened the store.
 */
const StoreInfoAddTask: ExclusiveTask<[tell: (result: Opening) => void]> =
  ({set, snapshot, hasMemberLeft}) =>
  async tell => {
    const {name, slug, address, photo, cover} = snapshot(aStoreRegistration)
    const checks = await Promise.all([checkStoreName(name), checkStoreSlug(slug)])
    if (hasMemberLeft()) return

    const areFree = checks.every(agreed)
    const pictures = {photo: composeImageMeta(photo), cover: composeImageMeta(cover)}
    const answer = areFree
      ? await postStoreInfo({urltoko: slug, name, address, ...pictures})
      : undefined
    const isOpened = agreed(answer) || (await ownsStoreNow())
    if (hasMemberLeft()) return

    if (isOpened) {
      set(aHasOpenedStore, true)
      if (agreed(answer)) void runTask(profileAndStoreTask)
      tell({outcome: 'opened'})
    } else {
      tell(areFree ? {outcome: 'failed'} : {outcome: 'unavailable', message: checksMessage(checks)})
    }
    return isOpened
  }

export const DoVerifyEmailStore = () => useTask(VerifyEmailStoreTask)
export const DoVerifyStoreEmailOtp = () => useTask(verifyStoreEmailOtpTask, {secret: true})
export const DoPostBankAccountInfo = () =>
  useExclusiveTask('storePayoutAccount', verifyBankAccountTask)
export const DoPostStoreInfo = () => useExclusiveTask('openStore', StoreInfoAddTask)
