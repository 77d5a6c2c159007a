import {agreed, failureMessage, outcomeOf, writeFailure, type Answer} from '@/core/api/envelope'
import {getStoreProfileSettings} from '@/core/member/api'
import {aProfileData, sToken} from '@/core/member/cells'
import type {OwnStoreProfile} from '@/core/member/types'
import {showSnackbar, SNACKBAR_LONG_MS} from '@/core/snackbar'
import {readCell, watchMember} from '@/core/state/cells'
import {runsHaveEnded} from '@/core/tasks/runs'
import {runTask, type Task} from '@/core/tasks/runTask'
import {tellOutcome} from '@/core/tasks/tellOutcome'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {useTask} from '@/core/tasks/useTask'
import {GetSellerProfileTokenTask} from '@/shared/store/ownStore'

import {reloadStoreDashboard} from '../dashboard/storeDashboardState'
import {isStored, type StoreForm} from './rules'
import {checkStoreSlug, updateStore, updateStoreLegacy} from './sellerProfileApi'

const SAVE = 'updateStore'

/** Loads the store's profile. If a save is still running, waits for its end first. */
const GetSellerProfileTask: Task<[], Answer<OwnStoreProfile>> = context => async () => {
  await runsHaveEnded(SAVE)
  return GetSellerProfileTokenTask(context)(context.snapshot(sToken))
}

type SlugVerdict = {slug: string; isAvailable: boolean | undefined}

const CheckStoreSlugTask: Task<[slug: string], SlugVerdict> =
  ({snapshot}) =>
  async slug => {
    const answer = await checkStoreSlug({storeId: snapshot(aProfileData)?.store_id, slug})
    return {slug, isAvailable: answer?.status}
  }

function reloadOwnStore() {
  void runTask(GetSellerProfileTask)
  void reloadStoreDashboard()
}

const SAVED = {status: true, message: 'Profil toko berhasil diperbarui'}

/** What to tell the seller after a failed save. */
export const saveFailure = (answer: Answer) => writeFailure(answer, 'Perubahan tokomu', 'disimpan')

type Edits = Partial<StoreForm> | undefined

/**
 * Saves the seller's edits together with the newest profile. The other fields of the form are older,
 * and could open a store that was closed on another device. So nothing is sent if the load fails.
 */
async function save(post: typeof updateStore, edits: Edits): Promise<Answer> {
  const hasMemberLeft = watchMember()
  const newest = await getStoreProfileSettings(readCell(sToken))
  // Another member may have signed in meanwhile, and the profile would go to their store.
  if (hasMemberLeft()) return undefined
  if (!agreed(newest) || !newest.data) {
    // `errorStatus` tells that the server has not judged the edits: nothing was sent.
    return {status: false, errorStatus: 0, message: failureMessage(newest, '')}
  }
  const sent = {...newest.data, ...edits}
  const answer = await post(sent)
  if (outcomeOf(answer) !== 'unknown') return answer

  // The answer was lost, so the profile shows whether it was saved.
  const store = await getStoreProfileSettings(readCell(sToken))
  return store?.data && isStored(sent, store.data) ? SAVED : answer
}

const StoreInfoAddTask: ExclusiveTask<[Edits]> =
  ({hasMemberLeft}) =>
  async edits => {
    const answer = await save(updateStore, edits)
    if (hasMemberLeft()) return
    if (!agreed(answer)) return showSnackbar(saveFailure(answer), SNACKBAR_LONG_MS)
    reloadOwnStore()
    return tellOutcome(answer)
  }

/** Saves the form of the older design. There, `tell` shows the result in a dialog. */
const StoreInfoAddTaskLegacy: ExclusiveTask<[Edits, tell: (answer: Answer) => void]> =
  ({hasMemberLeft}) =>
  async (edits, tell) => {
    const answer = await save(updateStoreLegacy, edits)
    if (hasMemberLeft()) return
    if (agreed(answer)) reloadOwnStore()
    tell(answer)
    return agreed(answer)
  }

export const DoGetOwnStore = () => useTask(GetSellerProfileTask)
export const DoCheckStoreSlug = () => useTask(CheckStoreSlugTask)
export const DoUpdateStore = () => useExclusiveTask(SAVE, StoreInfoAddTask, {leavesScreen: true})
export const DoUpdateStoreLegacy = () => useExclusiveTask(SAVE, StoreInfoAddTaskLegacy)
