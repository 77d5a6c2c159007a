/*
 * Wraps the onboarding's requests in tasks and offers those to the screens as hooks. Both saving
 * tasks take the same path: send the change, let `checkStored` decide whether it was stored, then
 * write the same values to the member's own records. They return true on success and nothing on
 * failure, and the screens go by that result.
 */
import {agreed, failureMessage, type Answer} from '@/core/api/envelope'
import {aMemberDashboardProfileTimelineByToken} from '@/core/member/cells'
import type {GamePreference, HubMemberProfile} from '@/core/member/types'
import {showSnackbar} from '@/core/snackbar'
import {derived, memberCell} from '@/core/state/cells'
import type {Task, TaskStore} from '@/core/tasks/runTask'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {useTask} from '@/core/tasks/useTask'

import {changeOwnRecords, checkStored} from '../ownRecords'
import {
  getGeneratedUsername,
  postFinishOnboard,
  updateOnboard,
  type OnboardChoices,
} from './hubOnboardingApi'

/** The username that was saved in the onboarding. The member can't change it again for 14 days. */
export const aSavedUsername = memberCell<string | null>('aSavedUsername', null)

/**
 * `'1'` and 1 both count as onboarded. Without a profile the number is NaN, so the answer is
 * false.
 */
const isOnboarded = (profile: HubMemberProfile | null) => Number(profile?.had_onboarding) === 1

export const sIsOnboarded = derived(get => isOnboarded(get(aMemberDashboardProfileTimelineByToken)))

/**
 * A failure that comes in after the member has left shows no message.
 */
function tellFailure({hasMemberLeft}: TaskStore, answer: Answer) {
  if (!hasMemberLeft()) showSnackbar(failureMessage(answer, 'Maaf, terjadi kesalahan'))
}

const idsOf = (games: GamePreference[]) => games.map(game => game.game_id)

export const generateUsernameTask: Task<[], string | undefined> = context => async () => {
  const answer = await getGeneratedUsername()
  if (agreed(answer) && answer.data) return answer.data.username
  tellFailure(context, answer)
}

export const updateOnboardTask: ExclusiveTask<[OnboardChoices]> = context => async choices => {
  const {set} = context
  const answer = await updateOnboard(choices)
  // The ids are compared as joined text, so the order counts: `7,4` is not the same as `4,7`. A
  // profile without a games field is treated as having none.
  const isStored = await checkStored(
    context,
    answer,
    ({member_username, member_fav_games = []}) =>
      member_username === choices.username &&
      idsOf(member_fav_games).join() === idsOf(choices.fav_games).join(),
  )
  if (!isStored) return tellFailure(context, answer)

  // These writes come after the check, so a failed save leaves the cells as they were.
  set(aSavedUsername, choices.username)
  changeOwnRecords(set, {member_username: choices.username, member_fav_games: choices.fav_games})
  return true
}

/**
 * The stored profile is checked with the same `isOnboarded` that `sIsOnboarded` uses, and the
 * `'1'` written afterwards passes that test too.
 */
export const postFinishOnboardTask: ExclusiveTask = context => async () => {
  const {set} = context
  const answer = await postFinishOnboard()
  if (!(await checkStored(context, answer, isOnboarded))) return tellFailure(context, answer)

  changeOwnRecords(set, {had_onboarding: '1'})
  return true
}

export const DoGetGenerateUsername = () => useTask(generateUsernameTask)
export const DoUpdateOnboard = () => useExclusiveTask('updateOnboard', updateOnboardTask)
export const DoPostFinishOnboard = () => useExclusiveTask('finishOnboard', postFinishOnboardTask)
