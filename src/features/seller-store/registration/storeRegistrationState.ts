import {agreed, type Answer} from '@/core/api/envelope'
import {composeImageMeta} from '@/core/format/files'
import {aProfileData} from '@/core/member/cells'
import {profileAndStoreTask} from '@/core/member/tasks'
import {derived, memberCell, readCell, resetCell} from '@/core/state/cells'
import {asyncStorage} from '@/core/storage/asyncStorage'
import {runTask, type Task, type TaskStore} from '@/core/tasks/runTask'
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
  type TypedPayoutAccount,
} from './storeRegistrationApi'

export const STEPS = ['1', '2', '3'] as const
export type Step = (typeof STEPS)[number]

export const aRegisterStoreStep = memberCell<Step>('registerStoreStep', '1')

type StoreRegistration = {
  /** The whole bank, so that the name on screen and the sent id always match. */
  bank?: BankRecord
  accountName: string
  accountNumber: string
  /** The payout account that was sent last, if the server accepted it. */
  heldAccount?: TypedPayoutAccount
  name: string
  slug: string
  address: string
  photo?: PickedFile
  cover?: PickedFile
}

/** What the seller has entered in the three steps of opening a store. */
export const aStoreRegistration = memberCell<StoreRegistration>('storeRegistration', {
  accountName: '',
  accountNumber: '',
  name: '',
  slug: '',
  address: '',
})

let openRegistrations = 0

/** Keeps the fields until the last registration closes: a notification can open a second one. */
export function keepRegistration() {
  openRegistrations++
  return () => {
    openRegistrations--
    if (openRegistrations === 0) resetCell(aStoreRegistration)
  }
}

const VerifyEmailStoreTask: Task<[], Answer> =
  ({hasMemberLeft}) =>
  async () => {
    const answer = await getVerifyEmailStore()
    if (hasMemberLeft()) return answer
    if (agreed(answer)) asyncStorage.set('LAST_OTP_DATE', String(Date.now()))
    // A refusal may mean that the member already has a store, which the profile doesn't show yet.
    else void runTask(profileAndStoreTask)
    return answer
  }

const verifyStoreEmailOtpTask: Task<[otp: string], Answer> = () => postVerifyOtpStore

const accountIn = ({bank, accountName, accountNumber}: StoreRegistration): TypedPayoutAccount => ({
  bankId: bank?.id ?? '',
  accountName,
  accountNumber,
})

async function sendAccount({set, snapshot}: TaskStore) {
  const account = accountIn(snapshot(aStoreRegistration))
  const answer = await postVerifyBankAccount(account)
  const heldAccount = agreed(answer) ? account : undefined
  set(aStoreRegistration, now => ({...now, heldAccount}))
  return answer
}

const verifyBankAccountTask: ExclusiveTask<[tell: (answer: Answer) => void]> =
  cells => async tell => {
    const answer = await sendAccount(cells)
    if (cells.hasMemberLeft()) return
    tell(answer)
    return agreed(answer)
  }

const aHasOpenedStore = memberCell('hasOpenedStore', false)

/** A new store may not be in the profile yet, so `aHasOpenedStore` counts too. */
export const sOwnsStore = derived(
  get => get(aHasOpenedStore) || Boolean(get(aProfileData)?.store_id),
)

async function checkOwnsStore() {
  await runTask(profileAndStoreTask)
  return readCell(sOwnsStore)
}

export type Opening = {outcome: 'opened' | 'failed'} | {outcome: 'unavailable'; message: string}

/** Creates the store, once the server has accepted its name and URL. */
const StoreInfoAddTask: ExclusiveTask<[tell: (result: Opening) => void]> = cells => async tell => {
  const {set, snapshot, hasMemberLeft} = cells
  const registration = snapshot(aStoreRegistration)
  const {name, slug, address, photo, cover, heldAccount} = registration
  // In a browser, the Forward button can skip the step that sends a changed payout account.
  const isAccountHeld = JSON.stringify(heldAccount) === JSON.stringify(accountIn(registration))
  const checks = await Promise.all([
    checkStoreName(name),
    checkStoreSlug(slug),
    ...(isAccountHeld ? [] : [sendAccount(cells)]),
  ])
  if (hasMemberLeft()) return

  const areFree = checks.every(agreed)
  const pictures = {photo: composeImageMeta(photo), cover: composeImageMeta(cover)}
  const answer = areFree
    ? await postStoreInfo({urltoko: slug, name, address, ...pictures})
    : undefined
  // The store may exist already, from a try whose answer was lost.
  const isOpened = agreed(answer) || (await checkOwnsStore())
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
