import {agreed, failureMessage, type Answer} from '@/core/api/envelope'
import {aMemberDashboardProfileTimelineByToken} from '@/core/member/cells'
import {showSnackbar} from '@/core/snackbar'
import {derived, memberCell} from '@/core/state/cells'
import type {Task} from '@/core/tasks/runTask'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {useTask} from '@/core/tasks/useTask'

import {changeOwnRecords} from '../ownRecords'
import {
  getGeneratedUsername,
  postFinishOnboard,
  updateOnboard,
  type OnboardChoices,
} from './hubOnboardingApi'

/** The username that the onboarding has saved. It can't change again for 14 days. */
export const aSavedUsername = memberCell<string | null>('aSavedUsername', null)

export const sIsOnboarded = derived(
  get => Number(get(aMemberDashboardProfileTimelineByToken)?.had_onboarding) === 1,
)

const tellFailure = (answer: Answer) =>
  showSnackbar(failureMessage(answer, 'Maaf, terjadi kesalahan'))

/** Gives the username that the server suggests. */
export const generateUsernameTask: Task<[], string | undefined> = () => async () => {
  const answer = await getGeneratedUsername()
  if (agreed(answer) && answer.data) return answer.data.username
  tellFailure(answer)
}

export const updateOnboardTask: ExclusiveTask<[OnboardChoices]> =
  ({set}) =>
  async choices => {
    const answer = await updateOnboard(choices)
    if (!agreed(answer)) return tellFailure(answer)

    set(aSavedUsername, choices.username)
    changeOwnRecords(set, {member_username: choices.username, member_fav_games: choices.fav_games})
    return true
  }

export const postFinishOnboardTask: ExclusiveTask =
  ({set}) =>
  async () => {
    const answer = await postFinishOnboard()
    if (!agreed(answer)) return tellFailure(answer)

    changeOwnRecords(set, {had_onboarding: '1'})
    return true
  }

export const DoGetGenerateUsername = () => useTask(generateUsernameTask)
export const DoUpdateOnboard = () => useExclusiveTask('updateOnboard', updateOnboardTask)
export const DoPostFinishOnboard = () => useExclusiveTask('finishOnboard', postFinishOnboardTask)
