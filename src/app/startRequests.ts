import {sMemberCode, sToken} from '@/core/member/cells'
import {markOnline} from '@/core/member/onlineStatus'
import {registerMissingToken, retryTokenDeletion} from '@/core/member/pushToken'
import {profileAndStoreTask} from '@/core/member/tasks'
import {readCell} from '@/core/state/cells'
import {runTask} from '@/core/tasks/runTask'
import {getCategoriesSearchProductTask} from '@/features/catalogue/state/categories'
import {getMemberProfileByTokenTask} from '@/shared/hub/ownProfile'
import {fetchCounter} from '@/shared/notifications/counters'

/** Call it before the first paint: a link may open a screen that needs the profile or the store. */
export function requestMember() {
  if (!readCell(sToken)) return
  void runTask(profileAndStoreTask)
  void runTask(getMemberProfileByTokenTask)
}

/** For everything that the first screen doesn't need. Call it once that screen is drawn. */
export function requestTheRest() {
  void runTask(getCategoriesSearchProductTask)
  if (!readCell(sToken)) return void retryTokenDeletion()
  void runTask(fetchCounter)
  void registerMissingToken()
  void markOnline(readCell(sMemberCode))
}
