import {agreed, type Answer} from '@/core/api/envelope'
import {aProfileData, sToken} from '@/core/member/cells'
import type {OwnStoreProfile} from '@/core/member/types'
import {runsHaveEnded} from '@/core/tasks/runs'
import {runTask, type Task} from '@/core/tasks/runTask'
import {tellOutcome} from '@/core/tasks/tellOutcome'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {useTask} from '@/core/tasks/useTask'
import {GetSellerProfileTokenTask} from '@/shared/store/ownStore'

import {reloadStoreDashboard} from '../dashboard/storeDashboardState'
import type {StoreForm} from './rules'
import {checkStoreSlug, updateStore, updateStoreLegacy} from './sellerProfileApi'

const SAVE = 'updateStore'

/** What is read while a save is on its way would be out of date a moment later. */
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

const StoreInfoAddTask: ExclusiveTask<[StoreForm]> =
  ({hasMemberLeft}) =>
  async form => {
    const answer = await updateStore(form)
    if (hasMemberLeft()) return
    if (agreed(answer)) reloadOwnStore()
    return tellOutcome(answer)
  }

/** The classic form answers in a dialog of its own, so it says how the outcome is told. */
const StoreInfoAddTaskLegacy: ExclusiveTask<[StoreForm, tell: (answer: Answer) => void]> =
  ({hasMemberLeft}) =>
  async (form, tell) => {
    const answer = await updateStoreLegacy(form)
    if (hasMemberLeft()) return
    if (agreed(answer)) reloadOwnStore()
    tell(answer)
    return agreed(answer)
  }

export const DoGetOwnStore = () => useTask(GetSellerProfileTask)
export const DoCheckStoreSlug = () => useTask(CheckStoreSlugTask)
export const DoUpdateStore = () => useExclusiveTask(SAVE, StoreInfoAddTask, {leavesScreen: true})
export const DoUpdateStoreLegacy = () => useExclusiveTask(SAVE, StoreInfoAddTaskLegacy)
